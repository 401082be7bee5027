// Troops, heroes and pets: small figures in a picture of 100 units, their feet at (50, 88). Names
// of moving pictures tell the action, the direction (up, right up, right, right down, down) and the
// frame; those that look to the left are the same ones mirrored.
#include "game/stand_ins/StandIn.h"

namespace {

using P = ShapePainter;

const Color steel = Color::fromHex("B4BFCE"), wood = Color::fromHex("A06A3E"),
            gold = Color::fromHex("F2BC45"), night = Color::fromHex("33384F"),
            white = Color::fromHex("FAF8F0");

enum class Weapon { Sword, Bow, Spear, Staff, Bomb, Club, Hammer, None };
enum class Body { Man, Rider, Winged, Beast, Ghost, Snake };

struct Figure {
  std::string_view key;  // as it stands in names, in lower case
  std::string_view cloth, skin, crest;
  Weapon weapon;
  Body body;
  // Scales the figure about its feet. For pictures without movement figure() raises small values,
  // so the differences show mainly in moving ones.
  float size;
  bool oneEyed = false;
};
constexpr std::string_view rosy = "F2C79B";
// find() takes the first key that occurs in the joined words, so dragonbaby has to stand before
// dragon, which it contains.
constexpr Figure figures[] = {
    {"footman", "D9584A", rosy, "C0392F", Weapon::Sword, Body::Man, 0.86f},
    {"archer", "5FA84B", rosy, "8C5E3A", Weapon::Bow, Body::Man, 0.84f},
    {"bombtrojans", "E2853A", rosy, "3A3F58", Weapon::Bomb, Body::Man, 0.8f},
    {"thief", "5A5F7A", rosy, "3A3F58", Weapon::Sword, Body::Man, 0.78f},
    {"cavalry", "4586E0", rosy, "2F5FA8", Weapon::Spear, Body::Rider, 0.95f},
    {"centaur", "A76D40", rosy, "8C5E3A", Weapon::Bow, Body::Rider, 0.95f},
    {"hellknight", "4A3B55", "8E8AA0", "D9584A", Weapon::Sword, Body::Rider, 1},
    {"flamen", "F0E8D8", rosy, "F2BC45", Weapon::Staff, Body::Man, 0.84f},
    {"griffin", "C9A23A", "E8D5A4", "8C5E3A", Weapon::None, Body::Winged, 1},
    {"jakiro", "8B67C8", "9C7AD6", "58BDEB", Weapon::None, Body::Winged, 1},
    {"dragonbaby", "62BB4E", "D8F0A8", "F2BC45", Weapon::None, Body::Winged, 0.8f},
    {"dragon", "C0473B", "D9584A", "F2BC45", Weapon::None, Body::Winged, 1},
    {"imperian", "8B67C8", rosy, "F2BC45", Weapon::Spear, Body::Man, 0.92f},
    {"tauren", "8C5E3A", "A8744A", "EFE9DA", Weapon::Hammer, Body::Man, 1.04f},
    {"titan", "6E7F99", "B9C4D4", "58BDEB", Weapon::Club, Body::Man, 1.06f},
    {"digghost", "7FB5D8", "CBE6F2", "5E9FCB", Weapon::None, Body::Ghost, 0.84f},
    {"worker", "C9A23A", rosy, "D9893A", Weapon::Hammer, Body::Man, 0.78f},
    {"farmer", "7FAE55", rosy, "E3CB94", Weapon::Club, Body::Man, 0.78f},
    {"mercenary", "7A5A48", rosy, "C0473B", Weapon::Sword, Body::Man, 1},
    {"centurion", "C0392F", rosy, "C0392F", Weapon::Sword, Body::Man, 1},
    {"athena", "F0E8D8", "F7D7B5", "F2BC45", Weapon::Spear, Body::Man, 1},
    {"anthony", "8B3A52", rosy, "F2BC45", Weapon::Sword, Body::Man, 1},
    {"hercules", "C98F3C", "E3AE7C", "8C5E3A", Weapon::Club, Body::Man, 1.08f},
    {"cleopatra", "33A89A", "DDA877", "33384F", Weapon::Staff, Body::Man, 1},
    {"crassus", "5A78A8", rosy, "B4BFCE", Weapon::Sword, Body::Man, 1},
    {"perseus", "4586E0", rosy, "B4BFCE", Weapon::Sword, Body::Man, 1},
    {"octavian", "8B67C8", rosy, "F2BC45", Weapon::Sword, Body::Man, 1},
    {"crixus", "A35F3C", rosy, "8C5E3A", Weapon::Hammer, Body::Man, 1.02f},
    {"hawk", "8C5E3A", "C98F3C", "F2BC45", Weapon::None, Body::Winged, 0.9f},
    {"duyan", "8C5E3A", "62BB4E", "4A8F3A", Weapon::Club, Body::Man, 1.08f, true},
    {"snake", "33A89A", "A8E0B8", "F2BC45", Weapon::None, Body::Snake, 0.95f},
    {"kalv", "F2BC45", rosy, "FAF8F0", Weapon::None, Body::Beast, 0.95f},
    {"haer", "7A5A8C", "E3AE7C", "4A3B55", Weapon::None, Body::Winged, 0.95f},
    {"sairen", "33A89A", rosy, "E0568A", Weapon::Staff, Body::Man, 0.95f},
    {"gemini", "4586E0", rosy, "F2BC45", Weapon::Spear, Body::Man, 0.95f},
    {"virgo", "F7C6D8", rosy, "C98F3C", Weapon::Staff, Body::Man, 0.92f},
    {"aquarius", "58BDEB", rosy, "2F5FA8", Weapon::Staff, Body::Man, 0.98f},
};

struct Pose {
  float side = 0.6f;   // 0 looks along the view, 1 to the right
  float front = 0.6f;  // 1 shows the face, -1 the back
  float stride = 0;    // -1..1
  float strike = 0;    // 0..1: how far the weapon has swung
  float bob = 0;
  bool dead = false;
  bool still = true;  // else its unit brings the shadow
};

Pose poseOf(const std::string& name, const standIn::Words& words) {
  Pose pose;
  static constexpr std::tuple<std::string_view, float, float> directions[] = {
      {"RU", 0.75f, -0.6f}, {"RD", 0.7f, 0.65f}, {"U", 0, -1}, {"R", 1, 0.15f}, {"D", 0, 1}};
  // Cuts off the frame number and separators at the end, so that WalkRU01 becomes WalkRU. A name
  // made of nothing else gives npos + 1 = 0 and thus an empty text, which matches no direction.
  const std::string_view letters =
      std::string_view(name).substr(0, name.find_last_not_of("0123456789_-. ") + 1);
  for (const auto& [ending, side, front] : directions) {
    // For a text shorter than the ending the difference wraps around to a huge length, which
    // substr() cuts back to the whole text. The test for the ending then rejects it.
    const std::string_view before = letters.substr(0, letters.size() - ending.size());
    if (!letters.ends_with(ending) || before.empty()) continue;
    // A direction counts only after a lower case letter or a digit. This keeps the last letter of
    // a word in capitals from being read as one, and also keeps the U in RU from counting as up.
    if (before.back() < 'a' && !std::isdigit(static_cast<unsigned char>(before.back()))) continue;
    pose.side = side;
    pose.front = front;
    break;
  }
  const int frame = words.number % 4;
  // A step goes through middle, one leg, middle and other leg, and the body is raised in the two
  // frames where the legs are apart.
  const float swing[] = {0, 1, 0, -1};
  if (words.hasOne("walk run move")) {
    pose.stride = swing[frame];
    pose.bob = frame % 2 == 0 ? 0 : 2;
  } else if (words.hasOne("attack atk skill hit")) {
    // Gives 0.25, 0.5, 0.75 and 1, so even the first frame of an attack has begun to swing.
    pose.strike = static_cast<float>(frame + 1) / 4;
  } else if (words.hasOne("idle standby stand")) {
    pose.bob = frame == 1 || frame == 2 ? 1.2f : 0;
  }
  pose.dead = words.hasOne("dead die death");
  pose.still = !words.hasOne("walk attack idle");
  return pose;
}

void weapon(P& p, Weapon kind, Vec2 hand, float swung, float side) {
  // The weapon turns from 25 degrees at rest to 100 at full swing, just below level. Seen from the
  // front or the back the turn is halved, since most of the movement would go towards or away from
  // the viewer.
  const float turn = (25 + 75 * swung) * num::toRadians * (side < 0.3f ? 0.5f : 1);
  const Vec2 way{num::sin(turn), -num::cos(turn)}, across{-way.y, way.x};
  // Measures a point from the hand along the weapon and sideways from it. Shapes built with it
  // turn with the swing, while bomb and bow use plain offsets and stay upright.
  const auto at = [&](float along, float aside = 0) { return hand + way * along + across * aside; };
  const Paint metal = Paint::solid(steel, 1.6f, 2), shaft = Paint::solid(wood, 1.6f, 1);
  switch (kind) {
    case Weapon::Sword:
      p.line({at(4), at(27)}, 5, metal);
      p.line({at(5, -6), at(5, 6)}, 3, Paint::solid(gold, 1.6f, 1));
      break;
    case Weapon::Spear:
      p.line({at(-16), at(34)}, 3.4f, shaft);
      p.polygon({at(32, -5), at(46), at(32, 5)}, metal, 0.5f);
      break;
    case Weapon::Staff:
      p.line({at(-16), at(26)}, 3.6f, shaft);
      p.circle(at(31), 6, Paint::solid(Color::fromHex("58BDEB"), 1.6f, 3));
      break;
    case Weapon::Club:
      p.line({at(0), at(12), at(30)}, 8, Paint::solid(wood, 1.6f, 3));
      break;
    case Weapon::Hammer:
      p.line({at(-4), at(24)}, 4, shaft);
      p.polygon({at(19, -9), at(31, -9), at(31, 9), at(19, 9)}, metal, 1);
      break;
    case Weapon::Bomb:
      p.circle(hand + Vec2{4, -5}, 9, Paint::solid(night, 1.6f, 4));
      p.circle(hand + Vec2{9, -15}, 3, Paint::solid(gold, 1, 0));
      break;
    case Weapon::Bow: {
      // The swing draws the string: its middle and the tail of the arrow move back by up to 7
      // units while the wood keeps its shape.
      const float pull = 7 * swung;
      p.line({hand + Vec2{-2, -15}, hand + Vec2{6, -9}, hand + Vec2{8, 0}, hand + Vec2{6, 9},
              hand + Vec2{-2, 15}},
             3.4f, shaft);
      p.line({hand + Vec2{-2, -15}, hand + Vec2{-2 - pull, 0}, hand + Vec2{-2, 15}}, 1.2f,
             Paint::flat(darker(white, 0.45f)));
      p.line({hand + Vec2{-4 - pull, 0}, hand + Vec2{16, 0}}, 2, metal);
      break;
    }
    case Weapon::None:
      break;
  }
}

void head(P& p, const Figure& one, const Pose& pose, Vec2 at) {
  const Color skin = Color::fromHex(one.skin), crest = Color::fromHex(one.crest);
  p.circle(at, 15, Paint::solid(skin, 1.8f, 5));
  // The face slides towards the side the figure looks to, by 7 units at most, while the round head
  // stays where it is.
  const float look = pose.side * 7;
  if (pose.front > 0 && one.oneEyed) {
    p.ellipse(at + Vec2{look, 2}, {6, 5.5f}, Paint::solid(white, 1.4f, 0));
    p.ellipse(at + Vec2{look + pose.side * 2, 2}, {2.4f, 3}, Paint::flat(night));
  } else if (pose.front > 0) {
    for (const float eye : {-5.0f, 5.0f}) {
      // In a full side view the far eye is turned away, so only the near one is painted.
      if (pose.side > 0.9f && eye < 0) continue;
      p.ellipse(at + Vec2{look + eye, 2}, {2, 2.8f}, Paint::flat(night));
    }
  }
  // Helmet or hair: it covers the whole head from behind.
  const float low = pose.front > 0 ? -5.0f : 9.0f;
  p.polygon({at + Vec2{-15, low + 2}, at + Vec2{-14, -8}, at + Vec2{-7, -15}, at + Vec2{6, -15},
             at + Vec2{14, -8}, at + Vec2{15, low}},
            Paint::solid(Color::lerp(crest, steel, 0.35f), 1.8f, 4), 1.5f);
  p.line({at + Vec2{-12 - pose.side * 3, -7}, at + Vec2{-7, -17}, at + Vec2{3, -19}}, 6,
         Paint::solid(crest, 1.6f, 2));
}

void man(P& p, const Figure& one, const Pose& pose, bool legs) {
  const Color cloth = Color::fromHex(one.cloth), skin = Color::fromHex(one.skin);
  const float y = -pose.bob;
  // The weapon hand is at x = 67 when the face is seen and changes to the other side, 39.8, when
  // the back is seen. A strike pushes it up to 5 units further in the direction of view.
  const Vec2 hand{50 + 17 * (pose.front < 0 ? -0.6f : 1) + pose.strike * 5 * pose.side, 62 + y};
  // Seen from behind, the weapon is in front of the figure and has to be painted before the body,
  // which then covers part of it. From the front it comes last, together with arm and hand.
  const bool weaponBehind = pose.front < 0;
  if (weaponBehind) weapon(p, one.weapon, hand, pose.strike, pose.side);
  if (legs) {
    // Steps are widest in a side view, 8 units against 2 from the front. The feet ignore the
    // bobbing of the body and stay on the ground, apart from the small lift of one leg.
    const float step = pose.stride * (2 + 6 * pose.side), lift = std::fabs(pose.stride) * 2;
    p.line({{45, 72 + y}, {44 - step, 86 - lift}}, 8, Paint::solid(darker(cloth, 0.35f), 1.8f, 2));
    p.line({{55, 72 + y}, {56 + step, 86}}, 8, Paint::solid(darker(cloth, 0.3f), 1.8f, 2));
  }
  p.polygon({{39, 50 + y}, {61, 50 + y}, {66, 76 + y}, {34, 76 + y}}, Paint::solid(cloth, 1.8f, 6),
            3);
  p.line({{36, 68 + y}, {64, 68 + y}}, 3.4f, Paint::flat(darker(cloth, 0.45f)));
  const Vec2 shield{33 + pose.side * 2, 64 + y};
  // Fighters with sword or spear carry a shield on the free arm. The others show the bare arm,
  // ending at the same place.
  if (one.weapon == Weapon::Sword || one.weapon == Weapon::Spear) {
    p.circle(shield, 10, Paint::solid(gold, 1.8f, 3));
    p.circle(shield, 5.5f, Paint::solid(cloth, 0.8f, 2));
  } else {
    p.line({{39, 54 + y}, shield}, 6, Paint::solid(skin, 1.6f, 2));
  }
  head(p, one, pose, {50 + pose.side * 2, 36 + y});
  if (weaponBehind) return;
  weapon(p, one.weapon, hand, pose.strike, pose.side);
  p.line({{61, 54 + y}, hand}, 6, Paint::solid(skin, 1.6f, 2));
  p.circle(hand, 4, Paint::solid(skin, 1.6f, 2));
}

void rider(P& p, const Figure& one, const Pose& pose) {
  const Color coat = Color::lerp(Color::fromHex(one.cloth), wood, 0.6f);
  // Seen from the side the animal is long, with a reach of 24, and from the front it shrinks to
  // 10. Legs, trunk and neck all follow this view.
  const float reach = 10 + 14 * pose.side, step = pose.stride * 6;
  for (const float x : {-0.8f, -0.4f, 0.5f, 0.9f}) {
    // Front and hind legs move against each other, and the sign of front swaps the pairs when the
    // animal is seen from behind.
    const float foot = x * reach + (x * pose.front < 0 ? step : -step) * 0.6f;
    p.line({{50 + x * reach, 74}, {50 + foot, 89}}, 6, Paint::solid(darker(coat, 0.2f), 1.8f, 1));
  }
  p.ellipse({50, 72}, {reach + 6, 11}, Paint::solid(coat, 1.8f, 6));
  const float toHead = pose.side * 20, rise = pose.front < 0 ? -6.0f : 4.0f;
  p.line({{50 + toHead, 68}, {54 + toHead * 1.3f, 54 + rise}}, 11, Paint::solid(coat, 1.8f, 4));
  p.ellipse({58 + toHead * 1.3f, 54 + rise}, {9, 6}, Paint::solid(coat, 1.8f, 3));
  // A scale of 0.8 with an offset of 10 keeps the middle at x = 50. The hem of the cloth ends at
  // 76 * 0.8 - 4 = 56.8, just above the back of the animal, and the legs are left out because its
  // body would hide them.
  p.within({10, -4}, 0.8f, false, [&] { man(p, one, pose, false); });
}

void winged(P& p, const Figure& one, const Pose& pose) {
  const Color body = Color::fromHex(one.cloth), belly = Color::fromHex(one.skin),
              wings = Color::fromHex(one.crest);
  // Y grows downwards, so a positive beat lowers the tips of the wings. A full strike moves them
  // by 10 and the raised frames of idling by 6.
  const float beat = 10 * (pose.stride + pose.bob / 2 + pose.strike);
  for (const bool right : {false, true}) {
    p.within({right ? 50.0f : 50.0f, 0}, 1, !right, [&] {
      p.polygon({{6, 54},
                 {22, 26 + beat},
                 {46, 18 + beat},
                 {42, 36 + beat},
                 {34, 40 + beat},
                 {30, 52 + beat / 2},
                 {22, 54},
                 {12, 64}},
                Paint::solid(wings, 1.8f, 4), 1.5f);
    });
  }
  // The tail points away from the direction of view and comes before the body, which covers its
  // root.
  p.line({{50, 72}, {44 - pose.side * 14, 84}, {50 - pose.side * 26, 86}}, 6,
         Paint::solid(body, 1.8f, 2));
  p.ellipse({50, 62}, {16, 17}, Paint::solid(body, 1.8f, 7));
  if (pose.front > 0) p.ellipse({50 + pose.side * 4, 66}, {9, 10}, Paint::solid(belly, 0, 4));
  const Vec2 face{50 + pose.side * 11, 40};
  p.circle(face, 13, Paint::solid(body, 1.8f, 5));
  // From behind neither beak nor eyes can be seen, so the drawing ends with the back of the head.
  if (pose.front < 0) return;
  p.polygon({face + Vec2{pose.side * 8 - 5, 3}, face + Vec2{pose.side * 8 + 6, 3},
             face + Vec2{pose.side * 14, 12}},
            Paint::solid(gold, 1.4f, 2), 1);
  for (const float eye : {-5.0f, 5.0f})
    p.ellipse(face + Vec2{pose.side * 5 + eye, -2}, {2, 2.8f}, Paint::flat(night));
}

void ghost(P& p, const Figure& one, const Pose& pose) {
  const Color body = Color::fromHex(one.skin);
  const float sway = pose.stride * 4, y = -pose.bob * 2 - 4;
  // The hem waves at its two outer corners only, in opposite directions. The points between them
  // stay in place, while the upper part floats up and down by twice the bob.
  p.polygon({{28, 84 + sway},
             {30, 46 + y},
             {38, 30 + y},
             {50, 24 + y},
             {62, 30 + y},
             {70, 46 + y},
             {72, 84 - sway},
             {61, 77},
             {50, 86},
             {39, 77}},
            Paint::solid(body, 1.8f, 9), 3);
  if (pose.front < 0) return;
  for (const float eye : {-7.0f, 7.0f})
    p.ellipse({50 + eye + pose.side * 6, 46 + y}, {4, 5.5f}, Paint::flat(night));
  p.ellipse({50 + pose.side * 6, 60 + y}, {5, 3 + pose.strike * 5}, Paint::flat(night));
}

void snake(P& p, const Figure& one, const Pose& pose) {  // with two heads
  const Color skin = Color::fromHex(one.cloth), belly = Color::fromHex(one.skin);
  const float sway = pose.stride * 3;
  p.ellipse({50, 80}, {27, 9}, Paint::solid(darker(skin, 0.2f), 1.8f, 4));
  p.ellipse({50 + sway, 72}, {20, 8}, Paint::solid(skin, 1.8f, 4));
  for (const float way : {-1.0f, 1.0f}) {
    // The two heads differ by 8 units in height so that they do not look like copies. A strike
    // pushes both forward by up to 8 units, but only as far as the view is from the side.
    const Vec2 face{50 + way * 16 + pose.side * (6 + pose.strike * 8), 34 - pose.bob + way * 4};
    p.line({{50 + way * 4 + sway, 70}, {50 + way * 16, 54}, face}, 11, Paint::solid(skin, 1.8f, 4));
    p.ellipse(face, {12, 10}, Paint::solid(skin, 1.8f, 5));
    if (pose.front < 0) continue;
    p.ellipse(face + Vec2{pose.side * 6, 5}, {6, 3.5f}, Paint::flat(belly));
    for (const float eye : {-4.5f, 4.5f})
      p.ellipse(face + Vec2{pose.side * 4 + eye, -2}, {2, 2.8f}, Paint::flat(night));
  }
}

void beast(P& p, const Figure& one, const Pose& pose) {
  const Color fur = Color::fromHex(one.cloth), snout = lighter(fur, 0.35f);
  const float reach = 8 + 14 * pose.side;
  for (const float x : {-0.9f, -0.3f, 0.4f, 1.0f}) {
    // The legs on either side of the middle swing in opposite directions, by up to 5 units.
    const float step = (x > 0 ? 5.0f : -5.0f) * pose.stride;
    p.line({{50 + x * reach, 72}, {50 + x * reach + step, 87}}, 8,
           Paint::solid(darker(fur, 0.2f), 1.8f, 2));
  }
  p.line({{50 - reach, 62}, {40 - reach * 1.3f, 50}}, 6, Paint::solid(fur, 1.8f, 2));
  p.ellipse({50, 66 - pose.bob}, {reach + 10, 15}, Paint::solid(fur, 1.8f, 8));
  const Vec2 face{50 + pose.side * 20 + pose.strike * 6, 46 - pose.bob};
  // The ears come before the head so that its circle covers their lower edge.
  for (const float ear : {-11.0f, 11.0f})
    p.polygon({face + Vec2{ear - 5, -8}, face + Vec2{ear, -23}, face + Vec2{ear + 5, -8}},
              Paint::solid(fur, 1.8f, 2), 2);
  p.circle(face, 17, Paint::solid(fur, 1.8f, 6));
  if (pose.front < 0) return;
  p.ellipse(face + Vec2{pose.side * 7, 7}, {8, 6}, Paint::solid(snout, 0.8f, 2));
  p.ellipse(face + Vec2{pose.side * 8, 4}, {3, 2}, Paint::flat(night));
  for (const float eye : {-6.0f, 6.0f})
    p.ellipse(face + Vec2{pose.side * 5 + eye, -3}, {2.2f, 3}, Paint::flat(night));
}

void stand(P& p, const Figure& one, const Pose& pose) {
  const Color shade{0, 0, 0, 0.3f};
  // The shadow lies outside the scaled drawing below, so its width takes the size of the figure by
  // itself and its height stays the same.
  if (pose.still) p.ellipse({50, 89}, {26 * one.size, 7}, {shade, shade, {}, 0, 0, 5});
  const float size = one.size * 1.02f;
  // The offset keeps the feet at (50, 88) for every size. At 1.08 it is (-4, -7.04), and -7.04 +
  // 88 * 1.08 gives 88 again.
  p.within({50 - 50 * size, 88 - 88 * size}, size, false, [&] {
    switch (one.body) {
      case Body::Man:
        return man(p, one, pose, true);
      case Body::Rider:
        return rider(p, one, pose);
      case Body::Winged:
        return winged(p, one, pose);
      case Body::Beast:
        return beast(p, one, pose);
      case Body::Ghost:
        return ghost(p, one, pose);
      case Body::Snake:
        return snake(p, one, pose);
    }
  });
}

// What calls or changes somebody shows him with what it is: a soul, pieces or a book.
using Behind = void (*)(P&);
void soul(P& p) {
  p.polygon({{50, 13}, {88, 49}, {80, 78}, {50, 88}, {20, 78}, {12, 49}},
            Paint::solid(Color::fromHex("58BDEB"), 2.5f, 8), 8);
}
void pieces(P& p) {
  p.polygon({{12, 18}, {62, 8}, {94, 42}, {82, 90}, {22, 92}, {6, 56}},
            Paint::solid(steel, 2.5f, 6), 4);
}
void book(P& p) {
  p.box({6, 18, 88, 74}, 6, Paint::solid(wood, 2.5f, 6));
  for (const float x : {12.0f, 51.0f}) p.box({x, 14, 37, 70}, 4, Paint::solid(white, 1.5f, 4));
}

Behind behind(const standIn::Words& words) {
  // The first word that fits decides if a name has several of them. Null means that the figure
  // stands alone.
  return words.has("soul")    ? soul
         : words.has("parts") ? pieces
         : words.has("book")  ? book
                              : nullptr;
}

const Figure* find(const standIn::Words& words) {
  const std::string joined = text::join(words.all, "");
  const auto found = std::ranges::find_if(
      figures, [&](const Figure& one) { return joined.find(one.key) != joined.npos; });
  return found == std::end(figures) ? nullptr : found;
}

}  // namespace

int standIn::figureLetters(const Words& words) {
  // Id words are tested first, so that they win even when pet is among the words too. The 99 is
  // far above the length of any key.
  if (words.hasOne("aid hid pid")) return 99;
  if (words.hasOne("pet moshen")) return 0;  // the signs of pets show their heads
  if (const Figure* found = find(words)) return static_cast<int>(found->key.size());
  // An action alone is weak evidence for a figure, so it gets the lowest score above 0.
  return words.hasOne("walk attack idle standby") ? 1 : 0;
}

void standIn::figure(ShapePainter& painter, const std::string& name, const Words& words) {
  const Figure* const known = find(words);
  // An unknown one keeps its colour through all its pictures: it is named by the first word.
  const bool numbered = words.hasOne("aid hid pid") && words.all.size() > 1;
  // The made-up figure below only borrows this text for cloth and crest, so it has to be a
  // variable that lives as long as the figure does.
  const std::string own = colorFor(words.all[numbered ? 1 : 0]).hex();
  const bool pet = words.hasOne("pid pet");
  // A copy, since the cloth and the size may still change and the table has to stay as it is.
  Figure figure = known ? *known : Figure{"",
                                          own,
                                          rosy,
                                          own,
                                          pet ? Weapon::None : Weapon::Sword,
                                          pet ? Body::Beast : Body::Man,
                                          0.95f};
  if (words.has("night")) figure.cloth = "4A4F8A";  // the same one in another skin
  if (words.all.back() == "f") {                    // a portrait: head and shoulders on a card
    constexpr Rect card{4, 4, 92, 92};
    const Paint ground = Paint::solid(lighter(Color::fromHex(figure.cloth), 0.35f), 3, 4);
    painter.box(card, 10, ground);
    Pose still;
    still.side = 0.3f;
    // The scale of 1.36 keeps the middle at -18 + 50 * 1.36 = 50 and pushes the feet down to about
    // 116, far below the card, which ends at 96.
    painter.within({-18, -4}, 1.36f, false, [&] { stand(painter, figure, still); });
    // Takes away what hangs over the card. The figure may have covered the edge as well, so the
    // outline is painted once more afterwards, with nothing inside.
    painter.cut(card, 10);
    painter.box(card, 10, {Color::clear(), Color::clear(), ground.edge, ground.edgeWidth});
    return;
  }
  if (const Behind draw = behind(words)) {
    draw(painter);
    // Drawn slightly smaller and in the default pose, so that its background stays visible. This
    // returns before the name is searched for an action or a direction.
    return painter.within({5, 0}, 0.9f, false, [&] { stand(painter, figure, {}); });
  }
  const Pose pose = poseOf(name, words);
  // Who stands on a card fills it, however small he is beside others.
  const bool broad = figure.body == Body::Rider || figure.body == Body::Winged;
  // Only raises the size: a thief of 0.78 grows to 1.14. Riders and winged figures are wider and
  // get a lower limit of 1.04.
  if (pose.still) figure.size = std::max(figure.size, broad ? 1.04f : 1.14f);
  stand(painter, figure, pose);
  // Has to come last, because it fades what has been painted so far, the shadow included.
  if (pose.dead) painter.fade(0.5f);
}
