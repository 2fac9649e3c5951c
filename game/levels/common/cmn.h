#pragma once  // The hub through which content calls the rules.
#include "levels/common/achievements.h"
#include "levels/common/audio.h"
#include "levels/common/collectibles.h"
#include "levels/common/effects.h"
#include "levels/common/gates.h"
#include "levels/common/hidden_objects.h"
#include "levels/common/inventory.h"
#include "levels/common/map.h"
#include "levels/common/mini_games.h"
#include "levels/common/mod_common_impl.h"
#include "levels/common/notes.h"
#include "levels/common/remarks.h"
#include "levels/common/stopwatches.h"
#include "levels/common/typewriter.h"
#include "levels/common/video.h"
#include "shared/chapter.h"
#include "shared/mod_common.h"

namespace cmn {

using common::AddSubscriber, common_impl::IsEventDone;
using common::CallEventHandler, common::GotoRoom, common::GotoSubRoom;
using common_impl::InitHo, common_impl::HoTaskFind;
using common_impl::IsUnmarkedTask;
using common_impl::Lock, common_impl::GetItem, common_impl::ApplyObj, common_impl::CheckZz;
using common_impl::MiniGameShow, common_impl::MiniGameHide;
using common_impl::PlayDialogVideo, common_impl::NoteScale, common_impl::NoteScaleClose;
using common_impl::SetEventDone, common_impl::SetEventStart, common_impl::IsEventStart;
using common_impl::SetMarkedTask, common_impl::UnmarkTask, common_impl::IsUnmarkedTask;

// ---- No chapter uses these

using common_impl::HoItemFind, common_impl::ItemFly;

}  // namespace cmn
