// get_collect_item_, get_collect2_item_: finding a rare item or a piece of a picture. They are no steps of the story,
// so they have no row in it: the collections keep them.
#include "content/elements/kind.h"

namespace content {

using std::string;

namespace {

constexpr char RARE[] = "get_collect_item_";

string spot_of(const Site& at, const string& name) {
  return "spr_" + at.name + "_" + (is(name, RARE) ? "collect_item" : name.substr(4));
}

void add_operations(Module& m, const At& at, const Element& e) {
  const string name = e.name;
  if (!is(name, RARE)) {
    m[name] = [piece = object(*at, e), name] {
      common_impl::PlayEffectHO(piece, [name] { cmn::CallEventHandler(name); });
      common_impl::GetCollect2Done(name);
    };
    return;
  }
  m[name] = [number = atoi(e.name + sizeof RARE - 1)] { common_impl::GetCollectItem(number); };
  m[name + "_end"] = [at, &e] {  // the place stays as it is, or what the player opens while it flies would close
    scene::remove("obj_" + at->name + "_collect");
    remove_sparkle(*at, e);
    settle(*at, e);
  };
}

void bind_presses(const At& at, const Element& e) {
  bind_spots(*at, e, by_name(at->module, e.name), {});  // no cursor gives them away
}

void clear_away(const Site& at, const Element& e) {
  scene::remove(object(at, e));
  remove_sparkle(at, e);
}

void check_names(const Site& at, const Element& e) { check_objects(at.module, object(at, e)); }

}  // namespace

const Kind COLLECTING = {"get_collect", spot_of, add_operations, bind_presses, clear_away, check_names};

}  // namespace content
