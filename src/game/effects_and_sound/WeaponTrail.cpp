/*
 * Keeps the recent places of a blade and draws them as a strip that fades towards the oldest. Each
 * advance adjusts the visible time, drops places older than that and adds the current one; draw
 * only reads the list.
 */
#include "game/effects_and_sound/WeaponTrail.h"

#include "engine/camera/Camera.h"
#include "engine/object/Node.h"

DESCRIBE(WeaponTrail, Drawable) { PARTS(bladeLength, color); }

void WeaponTrail::clear() { swing_.clear(); }

void WeaponTrail::timing(float length, float nextLength, float changeSpeed) {
  length_ = length;
  nextLength_ = nextLength;
  changeSpeed_ = changeSpeed;
}

void WeaponTrail::advance(double time, float elapsed) {
  const float change = changeSpeed_ * elapsed, left = nextLength_ - length_;
  // Stops exactly at the goal: from 0.5 to 0 at speed 2, a step of 0.1 seconds gives 0.3.
  length_ = std::fabs(left) <= change ? nextLength_ : length_ + std::copysign(change, left);
  std::erase_if(swing_, [&](const Place& place) { return place.time < time - length_; });
  const Vec3 hilt = node().position();
  swing_.push_back({time, hilt, hilt + node().up() * bladeLength});
}

void WeaponTrail::draw(Canvas& canvas, const Camera& camera) {
  std::vector<Vertex> vertices;
  std::vector<int> triangles;
  for (std::size_t i = 0; i < swing_.size(); ++i) {
    // With four places the shares are 0, 0.25, 0.5 and 0.75, so the oldest edge is invisible.
    const float share = static_cast<float>(i) / static_cast<float>(swing_.size());
    const Color faded = color.withAlpha(color.a * share);
    vertices.push_back({camera.toCanvas(swing_[i].hilt), {}, faded});
    vertices.push_back({camera.toCanvas(swing_[i].tip), {}, faded});
    if (i == 0) continue;
    const int last = static_cast<int>(vertices.size()) - 1;
    // Two triangles join the previous hilt and tip (last - 3, last - 2) to the new ones (last - 1,
    // last).
    triangles.insert(triangles.end(), {last - 3, last - 2, last, last - 3, last, last - 1});
  }
  canvas.triangles(nullptr, vertices, triangles);
}
