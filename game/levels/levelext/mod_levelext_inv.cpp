// The seven things of the bonus chapter that open, and what is made of them.
#include "content/deploy.h"
using namespace content;

namespace {

// clang-format off
constexpr Inventory LEVELEXT = {
  .level = "levelext",
  .views = {
    {"rawmaterialext", {
      {"use_sketchext",
        {{feedback_stays, "anm_deploy_inv_rawmaterialext_engraver_qz"},
         {picture, "inv_rawmaterialext "
                   "assets/levels/levelext/inv_deploy/inv_rawmaterialext/inv/inv_addressbookext1"},
         {clip, "anm_deploy_inv_rawmaterialext_fly_tracing_paper"}}},
      {"use_engravingtoolext",
        {{feedback_stays, "anm_deploy_inv_rawmaterialext_engraver_qz"},
         {picture, "inv_rawmaterialext "
                   "assets/levels/levelext/inv_deploy/inv_rawmaterialext/inv/inv_addressbookext2"},
         {clip, "anm_deploy_inv_rawmaterialext_fly_engraver"}}},
      {"use_sketchext use_engravingtoolext",
        {{picture, "inv_rawmaterialext "
                   "assets/levels/levelext/inv_deploy/inv_rawmaterialext/inv/inv_addressbookext3"},
         {gone, "anm_deploy_inv_rawmaterialext_fly_engraver anm_deploy_inv_rawmaterialext_engraver_qz "
                "anm_deploy_inv_rawmaterialext_fly_tracing_paper"},
         {sound, "levelext/sfx/aud_gravingext_rawmaterialext"}, {clip, "anm_deploy_inv_rawmaterialext_engraver_use"},
         {open, "get_addressbookext"}}},
      {"get_addressbookext"}}},

    {"financialdocumentsext", {
      {"use_sharpslabext_2",
        {{feedback, "anm_deploy_inv_financialdocumentsext_qz_plate"},
         {picture, "inv_financialdocumentsext "
                   "assets/levels/levelext/inv_deploy/inv_financialdocumentsext/inv/inv_financialdocumentsext1"},
         {clip, "anm_deploy_inv_financialdocumentsext_use_plate"},
         {gone, "anm_deploy_inv_financialdocumentsext_use_plate"},
         {show, "anm_deploy_inv_financialdocumentsext_qz_amulet"}, {open, "use_amulethorseshoeext"}}},
      {"use_amulethorseshoeext",
        {{needs, "use_sharpslabext_2"}, {feedback, "anm_deploy_inv_financialdocumentsext_qz_amulet"},
         {clip, "anm_deploy_inv_financialdocumentsext_use_amulet"},
         {appear, "txt_deploy_inv_financialdocumentsext_text"}}}}},

    {"brokenvaseext", {
      {"get_hapinsphotoext", {{gone, "spr_brokenvaseext_heppin"}}},
      {"get_netext", {{gone, "spr_brokenvaseext_net"}}},
      {"get_wireext", {{gone, "spr_brokenvaseext_wire"}}},
      {"use_vasepartext",
        {{needs, "get_hapinsphotoext get_wireext get_netext"}, {early, "bbt_deploy_inv_brokenvaseext_full"},
         {feedback_stays, "anm_deploy_inv_brokenvaseext_qz_vase"},
         {picture, "inv_brokenvaseext assets/levels/levelext/inv_deploy/inv_brokenvaseext/inv/inv_vaseext2"},
         {clip, "anm_deploy_inv_brokenvaseext_shard_fly"},
         {gone, "anm_deploy_inv_brokenvaseext_shard_fly obj_deploy_inv_brokenvaseext_vase1"},
         {show, "anm_deploy_inv_brokenvaseext_glue_qz"}, {open, "use_glueext"}}},
      {"use_glueext",
        {{needs, "use_vasepartext"}, {feedback_stays, "anm_deploy_inv_brokenvaseext_glue_qz"},
         {clip, "anm_deploy_inv_brokenvaseext_glue_fly"},
         {gone, "anm_deploy_inv_brokenvaseext_glue_fly anm_deploy_inv_brokenvaseext_glue_qz"},
         {clip, "anm_deploy_inv_brokenvaseext_glue_use"},
         {open, "get_vaseext"}}},
      {"get_vaseext"}}},

    {"hookext", {
      {"use_stickext",
        {{feedback, "anm_deploy_inv_hookext_qz_board"},
         {picture, "inv_hookext assets/levels/levelext/inv_deploy/inv_hookext/inv/inv_improvisedhookext1"},
         {clip, "anm_deploy_inv_hookext_use_board"},
         {gone, "anm_deploy_inv_hookext_use_board"}, {show, "anm_deploy_inv_hookext_qz_wire"}, {open, "use_wireext"}}},
      {"use_wireext",
        {{needs, "use_stickext"}, {feedback_stays, "anm_deploy_inv_hookext_qz_wire"},
         {picture, "inv_hookext assets/levels/levelext/inv_deploy/inv_hookext/inv/inv_improvisedhookext2"},
         {clip, "anm_deploy_inv_hookext_wire"},
         {open, "clk_wireext"}}},
      {"clk_wireext",
        {{gone, "anm_deploy_inv_hookext_wire anm_deploy_inv_hookext_qz_wire"},
         {clip, "anm_deploy_inv_hookext_use_wire"},
         {open, "get_improvisedhookext"}}},
      {"get_improvisedhookext"}}},

    {"spoiledspyglassext", {
      {.name = "use_eyepieceext", .steps =
        {{feedback_stays, "anm_deploy_inv_spoiledspyglassext_eyepiece_qz"},
         {picture, "inv_spoiledspyglassext "
                   "assets/levels/levelext/inv_deploy/inv_spoliedspyglassext/inv/inv_spyglassext1"},
         {clip, "anm_deploy_inv_spoiledspyglassext_eyepiece_fly"},
         {gone, "anm_deploy_inv_spoiledspyglassext_eyepiece_fly anm_deploy_inv_spoiledspyglassext_eyepiece_qz"},
         {show, "anm_deploy_inv_spoiledspyglassext_lens_qz"}, {open, "use_gemext"}},
       .sound = "use_eyepieceext_spoliedspyglassext"},
      {.name = "use_gemext", .steps =
        {{needs, "use_eyepieceext"}, {feedback_stays, "anm_deploy_inv_spoiledspyglassext_lens_qz"},
         {clip, "anm_deploy_inv_spoiledspyglassext_lens_fly"},
         {gone, "anm_deploy_inv_spoiledspyglassext_lens_qz"}, {clip, "anm_deploy_inv_spoiledspyglassext_eyepiece_use"},
         {gone, "anm_deploy_inv_spoiledspyglassext_lens_fly"}, {clip, "anm_deploy_inv_spoiledspyglassext_lens_use"},
         {open, "get_spyglassext"}},
       .sound = "use_gemext_spoliedspyglassext"},
      {"get_spyglassext"}}},

    {"twigsext", {
      {.name = "use_foilext", .steps =
        {{feedback_stays, "anm_deploy_inv_twigsext_qz_holder"},
         {picture, "inv_twigsext assets/levels/levelext/inv_deploy/inv_twingsext/inv/inv_coalext1"},
         {clip, "anm_deploy_inv_twigsext_use_holder"},
         {gone, "anm_deploy_inv_twigsext_use_holder anm_deploy_inv_twigsext_qz_holder"},
         {show, "anm_deploy_inv_twigsext_holder_1"}, {open, "use_spiritstoveext"}},
       .sound = "use_foilext_twingsext"},
      {.name = "use_spiritstoveext", .steps =
        {{needs, "use_foilext"}, {feedback, "anm_deploy_inv_twigsext_qz_spirit"},
         {clip, "anm_deploy_inv_twigsext_holder_1"}, {clip, "vid_deploy_inv_twigsext_burner_start"},
         {gone, "vid_deploy_inv_twigsext_burner_start"}, {clip, "vid_deploy_inv_twigsext_burner"},
         {gone, "vid_deploy_inv_twigsext_burner anm_deploy_inv_twigsext_holder_1"},
         {show, "spr_deploy_inv_twigsext_coalext"}, {clip, "anm_deploy_inv_twigsext_holder_2"},
         {open, "get_coalext"}},
       .sound = "use_spiritstoveext_twingsext"},
      {"get_coalext"}}},

    {"spoiledknifeext", {
      {"clk_spoiledknifeext",
        {{picture, "inv_spoiledknifeext assets/levels/levelext/inv_deploy/inv_spoliedknifeext/inv/inv_knifeext1"},
         {clip, "anm_deploy_inv_spoiledknifeext_handle"},
         {gone, "anm_deploy_inv_spoiledknifeext_handle"}, {show, "anm_deploy_inv_spoiledknifeext_qz_handle"},
         {open, "use_knofehandleext"}}},
      {.name = "use_knofehandleext", .steps =
        {{needs, "clk_spoiledknifeext"}, {early, "bbt_deploy_inv_spoiledknifeext_split"},
         {feedback, "anm_deploy_inv_spoiledknifeext_qz_handle"},
         {picture, "inv_spoiledknifeext assets/levels/levelext/inv_deploy/inv_spoliedknifeext/inv/inv_knifeext2"},
         {clip, "anm_deploy_inv_spoiledknifeext_use_handle"},
         {gone, "anm_deploy_inv_spoiledknifeext_use_handle"}, {show, "anm_deploy_inv_spoiledknifeext_qz_shrushing"},
         {open, "use_sharpenerext"}},
       .sound = "use_knofehandleext_spoliedknifeext"},
      {.name = "use_sharpenerext", .steps =
        {{needs, "use_knofehandleext"}, {early, "bbt_deploy_inv_spoiledknifeext_loose"},
         {feedback, "anm_deploy_inv_spoiledknifeext_qz_shrushing"},
         {clip, "anm_deploy_inv_spoiledknifeext_use_shrushing"},
         {gone, "anm_deploy_inv_spoiledknifeext_use_shrushing"}, {open, "get_knifeext"}},
       .sound = "use_sharpenerext_spoliedknifeext"},
      {"get_knifeext"}}}}};
// clang-format on

}  // namespace

// Most of the work lies in the table, whose entries refer to each other by name: `open` gives the
// entry that follows and `needs` the ones that must come before, so renaming an entry means
// changing both. In the vase view, three entries that take things out come before use_vasepartext,
// which opens use_glueext, which opens get_vaseext. The raw material view has no fixed order for
// its first two entries; the entry that names both of them opens get_addressbookext.
Module levelext_inv() {
  // The module is built first, because the hook below is added to it. Six of the seven views end
  // in a get_ entry. The financial documents end in use_amulethorseshoeext, which opens nothing
  // further, so the hook on its end takes the item away. Take care with spelling in the table: the
  // image paths and the entries that set .sound spell some names differently from their views,
  // such as twingsext for twigsext, so one can't be worked out from the other.
  Module m = module_of(LEVELEXT);
  // `lose` would close the books before they are read.
  m["use_amulethorseshoeext_end"].then([] { interface::InventoryItemRemove("inv_financialdocumentsext"); });
  // The hook goes out with the module. It captures nothing, so it doesn't depend on this local m.
  return m;
}
