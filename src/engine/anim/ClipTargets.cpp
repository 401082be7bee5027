/*
 * Writes the value of each track at a given time to its member, which is looked up on the first
 * call.
 */
#include "engine/anim/ClipTargets.h"

void ClipTargets::show(const Clip& clip, const Node& node, float time) {
  if (members_.size() != clip.tracks.size()) {
    members_.clear();
    for (const ClipTrack& track : clip.tracks) {
      const Node* target = track.path.empty() ? &node : node.find(track.path);
      // A missing node still gets an empty entry, so that both lists share their indices.
      members_.push_back(target ? Member::find(*target, track.member) : Member());
    }
  }
  for (std::size_t i = 0; i < members_.size(); ++i) members_[i].set(clip.tracks[i].curve.at(time));
}
