/*
 * Puts configured moments on a model's clips and passes each one reached to a single delegate by
 * clip name. onStart wires both sources, the state animator's added events and the sprite
 * animator's own event, into OnFrameEventEnter.
 */
#include "battle/effects/ZVAnimationEventHelper.h"

#include "engine/anim/SpriteAnimator.h"
#include "engine/anim/StateAnimator.h"
#include "engine/object/Node.h"

namespace QuvUI {

DESCRIBE(ZVAnimationEventHelper, Component) {
  PARTS(keys);
  // SetAnimatorEvents refers to this handler by string, so the two names must stay equal.
  HANDLERS(OnFrameEventEnter);
}

DESCRIBE(ZVAnimationEventHelper::KeyAnimEventConf) { FIELDS(aName, keyTime); }

void ZVAnimationEventHelper::OnFrameEventEnter(const std::string& aname) { mEvtDlg(aname); }

Ref<Clip> ZVAnimationEventHelper::GetClip(const std::vector<Ref<Clip>>& clips,
                                          const std::string& aname) {
  const auto found = std::ranges::find_if(
      clips, [&](const Ref<Clip>& clip) { return clip && clip->name == aname; });
  return found == clips.end() ? nullptr : *found;
}

// The frames of drawn models report by themselves.
void ZVAnimationEventHelper::onStart() {
  SetAnimatorEvents();
  if (auto* const drawn = get<SpriteAnimator>())
    drawn->event = {this, [this, drawn] { OnFrameEventEnter(drawn->current()->name); }};
}

// To this model's animator, not to the clips, which other models play too.
void ZVAnimationEventHelper::SetAnimatorEvents() {
  auto* animator = get<StateAnimator>();
  if (!animator || keys.empty()) return;
  const std::vector<Ref<Clip>> clips = animator->clips();
  for (const KeyAnimEventConf& key : keys) {
    // A key whose clip this model does not have is skipped.
    if (!GetClip(clips, key.aName)) continue;
    // The clip's name goes along as the argument and comes back as aname.
    animator->addEvent(key.aName, {key.keyTime, "OnFrameEventEnter", key.aName});
  }
  animator->rebind();
}

}  // namespace QuvUI
