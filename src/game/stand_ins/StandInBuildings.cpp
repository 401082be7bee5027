// Buildings as they stand on the ground of the base: a square lot seen from above one corner, in a
// picture of 100 units. The lot is as wide as the picture and its middle lies at (50, 64).
#include "game/stand_ins/StandIn.h"

namespace {

using P = ShapePainter;

// The draw functions below share these colours for ground, timber, stone and trim that stay alike
// from one building to the next. What sets a building apart comes in through its Look.
const Color stone = Color::fromHex("C9C3B4"), marble = Color::fromHex("EFE9DA"),
            wood = Color::fromHex("B07B4A"), plank = Color::fromHex("8C5E3A"),
            sand = Color::fromHex("E3CB94"), soil = Color::fromHex("9C7449"),
            grass = Color::fromHex("7FAE55"), gold = Color::fromHex("F6BE3B"),
            night = Color::fromHex("3A3F58"), water = Color::fromHex("5EB9E6");

// A place above the lot: x and y run from -1 to 1 along its right and left edges, z goes up.
Vec2 iso(float x, float y, float z = 0) {
  // One step along x moves a point 24.5 right and 17.3 down, one along y 24.5 left and 17.3 down,
  // and a height of 1 lifts it by 24.5. The corner (1, -1) lands at (99, 64) and (1, 1) at (50,
  // 98.6). A larger x + y is therefore nearer to the viewer and has to be painted later.
  return {50 + (x - y) * 24.5f, 64 + (x + y) * 17.3f - z * 24.5f};
}

struct Box {
  float x, y, half;   // middle of its ground and half its width
  float bottom, top;  // heights
  // A negative value stands for a square ground, for which deep() falls back to half. A depth of 0
  // would be taken as it is.
  float depth = -1;   // half its other width, when that differs
  float deep() const { return depth < 0 ? half : depth; }
};

// A positive shade lightens the side and a negative one darkens it, while 0 leaves the tone to
// darker() with nothing to add. The edge is derived from the plain colour and not from the shaded
// tone, so all sides of one block get the same outline.
Paint face(Color color, float shade) {
  const Color tone = shade > 0 ? lighter(color, shade) : darker(color, -shade);
  return {lighter(tone, 0.05f), darker(tone, 0.07f), darker(color, 0.55f), 0.9f};
}

// Paints just the three sides that can be seen from the near corner: left front, right front and
// top. Nothing is sorted by distance here, so a caller has to paint boxes that stand further back
// or lower down first.
void block(P& p, const Box& b, Color color) {
  const float x0 = b.x - b.half, x1 = b.x + b.half, y0 = b.y - b.deep(), y1 = b.y + b.deep();
  p.polygon({iso(x0, y1, b.top), iso(x1, y1, b.top), iso(x1, y1, b.bottom), iso(x0, y1, b.bottom)},
            face(color, -0.04f), 0);
  p.polygon({iso(x1, y1, b.top), iso(x1, y0, b.top), iso(x1, y0, b.bottom), iso(x1, y1, b.bottom)},
            face(color, -0.22f), 0);
  p.polygon({iso(x0, y0, b.top), iso(x1, y0, b.top), iso(x1, y1, b.top), iso(x0, y1, b.top)},
            face(color, 0.2f), 0);
}

// A pyramid over the top of the box, whose eaves stand out by 0.08 on each side. The height counts
// from b.top, and b.bottom plays no part. The two rear sides go first so that the front ones cover
// them where they overlap.
void roof(P& p, const Box& b, float height, Color color) {
  const float out = 0.08f;
  const float x0 = b.x - b.half - out, x1 = b.x + b.half + out;
  const float y0 = b.y - b.deep() - out, y1 = b.y + b.deep() + out;
  const Vec2 tip = iso(b.x, b.y, b.top + height);
  p.polygon({iso(x0, y0, b.top), iso(x0, y1, b.top), tip}, face(color, 0.1f), 0);
  p.polygon({iso(x0, y0, b.top), iso(x1, y0, b.top), tip}, face(color, 0), 0);
  p.polygon({iso(x0, y1, b.top), iso(x1, y1, b.top), tip}, face(color, 0.08f), 0);
  p.polygon({iso(x1, y1, b.top), iso(x1, y0, b.top), tip}, face(color, -0.16f), 0);
}

// An upright shape on the left front side of a box, such as a door or a window.
void opening(P& p, const Box& b, float from, float to, float bottom, float top, Color color) {
  // from and to are shares of the width of the box, but bottom and top are heights above the lot
  // and not above the box. The door of a house runs from 0.36 to 0.64 of a width of 1.36 that
  // begins at -0.68, which gives x from about -0.19 to 0.19.
  const float y = b.y + b.deep(), x = b.x - b.half, width = 2 * b.half;
  p.polygon({iso(x + width * from, y, top), iso(x + width * to, y, top),
             iso(x + width * to, y, bottom), iso(x + width * from, y, bottom)},
            {color, lighter(color, 0.1f), darker(color, 0.4f), 0.7f}, 0.3f);
}

// The usual size stays a little below 1 to leave room for the outline: at 0.96 the right corner
// lies at x = 97 of 100.
void lot(P& p, Color color, float size = 0.96f) {
  p.polygon({iso(-size, -size), iso(size, -size), iso(size, size), iso(-size, size)},
            {lighter(color, 0.08f), darker(color, 0.06f), darker(color, 0.35f), 0.8f}, 1);
}

void drum(P& p, Vec2 foot, float radius, float height, Color color) {
  // An ellipse 0.7 times as high as it is wide matches the slant of the lot, where 17.3 / 24.5 is
  // about 0.71. With another ratio round things would seem to tilt against the ground.
  const float flat = radius * 0.7f;
  p.ellipse(foot, {radius, flat}, face(color, -0.15f));
  p.box({foot.x - radius, foot.y - height, radius * 2, height}, 0,
        {color, darker(color, 0.12f), darker(color, 0.55f), 0.9f, 5});
  // Hides the straight lower edge of the box just painted, so that side and foot run into one
  // another. It is slightly smaller than the foot ellipse, whose outline must stay visible in
  // front.
  p.ellipse(foot, {radius - 0.4f, flat - 0.2f}, Paint::flat(darker(color, 0.12f)));
  p.ellipse(foot - Vec2{0, height}, {radius, flat}, face(color, 0.22f));
}

// The pole is 17 units of the picture high whatever it stands on, since the offsets are added
// after iso() has done its work. Callers therefore pass a foot in picture units and not a place on
// the lot.
void pennant(P& p, Vec2 foot, Color color) {
  p.line({foot, foot - Vec2{0, 17}}, 1.6f, Paint::solid(plank, 0.6f, 0));
  p.polygon({foot - Vec2{0, 17}, foot + Vec2{12, -13}, foot - Vec2{0, 9}},
            Paint::solid(color, 0.8f, 1.5f), 0.4f);
}

// What a building is made of and what it shows.
struct Look {
  // Each draw function reads these two in its own way: a tree takes wall for its trunk and top for
  // its leaves, a camp takes top for its tents and wall for its pennant.
  Color wall, top;
  // Not a symbol everywhere: fruits() reads a hex colour, wall() single letters, letter() the text
  // to show, while ore() and bomb() choose a size by it. The text is only borrowed, so its owner
  // has to outlive the drawing.
  std::string_view sign;           // words of a symbol
  // Depending on the draw function it counts storeys or heaps, picks a colour or a shape, or is
  // the frame of a moving picture.
  int number = 0;                  // of the name
  bool body = true, goods = true;  // which parts are wanted; goods alone come in heaps of 0 to 2
};

void emblem(P& p, Vec2 center, float size, std::string_view words) {
  if (words.empty()) return;
  // A symbol is laid out in 100 units of its own, so size / 100 shrinks it to the wanted width and
  // half the size is taken off to centre it. Size 22 around (50, 50) starts at (39, 39) with a
  // scale of 0.22.
  p.within(center - Vec2{size / 2, size / 2}, size / 100, false,
           [&] { standIn::symbol(p, standIn::Words(words)); });
}

void house(P& p, const Look& look) {
  lot(p, sand);
  const Box body{0, 0, 0.68f, 0, 0.75f};
  block(p, body, look.wall);
  opening(p, body, 0.36f, 0.64f, 0, 0.52f, plank);
  // The roof comes after the door because its eaves hang over the front walls, and the sign comes
  // last to lie in front of both.
  roof(p, body, 0.95f, look.top);
  emblem(p, iso(0.8f, 0.05f, 0.42f), 22, look.sign);
}

void castle(P& p, const Look& look) {
  lot(p, stone);
  // Each turret is finished with its roof before the next part begins, so the order of the calls
  // alone decides what hides what.
  const auto turret = [&](float x, float y) {
    const Box tower{x, y, 0.2f, 0, 0.95f};
    block(p, tower, look.wall);
    roof(p, tower, 0.45f, look.top);
  };
  // The rear turret has to be painted before hall and keep, which cover most of it. The two at the
  // sides follow after them, and the near corner stays free so that door and sign can be seen.
  turret(-0.7f, -0.7f);
  const Box hall{0, 0, 0.68f, 0, 0.6f}, keep{0, 0, 0.42f, 0.6f, 1.05f};
  block(p, hall, look.wall);
  opening(p, hall, 0.4f, 0.66f, 0, 0.46f, plank);
  block(p, keep, lighter(look.wall, 0.15f));
  opening(p, keep, 0.4f, 0.6f, 0.74f, 0.94f, night);
  roof(p, keep, 0.65f, look.top);
  // The roof of the keep ends at 1.05 + 0.65 = 1.7. A foot at 1.62 lies just below that tip, so
  // that no gap shows between pole and roof.
  pennant(p, iso(0, 0, 1.62f), look.top);
  turret(0.7f, -0.7f);
  turret(-0.7f, 0.7f);
  emblem(p, iso(0.85f, 0.1f, 0.4f), 23, look.sign);
}

void tower(P& p, const Look& look) {
  lot(p, grass, 0.8f);
  // Three drums are stacked from the ground up, and each foot lies one unit below the top of the
  // drum before it: the first reaches 8 and the second starts at 7, that one reaches 35 and the
  // third starts at 34. The overlap keeps gaps from showing at the joints.
  drum(p, iso(0, 0), 20, 8, darker(look.wall, 0.08f));
  drum(p, iso(0, 0) - Vec2{0, 7}, 15, 28, look.wall);
  drum(p, iso(0, 0) - Vec2{0, 34}, 19, 7, look.top);
  p.box({47, 40, 6, 10}, 3, {night, night, darker(look.wall, 0.5f), 0.8f});
  emblem(p, {50, 16}, 30, look.sign);
}

// How many pieces of its goods a building shows.
int pieces(const Look& look, int most) {
  // A building that is drawn whole shows everything. Goods alone are rounded up to halves: out of
  // five pieces the numbers 0, 1 and 2 give 0, 3 and 5, out of two pieces they give 0, 1 and 2.
  return !look.goods ? 0 : look.body ? most : (most * look.number + 1) / 2;
}

void storage(P& p, const Look& look) {
  if (look.body) {
    lot(p, sand);
    block(p, {0, 0, 0.74f, 0, 0.5f}, look.wall);
    // A lower, smaller slab sunk into the box: it starts at 0.42, below the top of the box at 0.5,
    // and rises 0.02 above it as a coloured lid.
    block(p, {0, 0, 0.58f, 0.42f, 0.52f}, look.top);
  }
  // Listed from back to front with the topmost piece last, because that is the order of painting
  // and also the order in which the store fills up. The fifth lies on the other four and is drawn
  // a little larger.
  const Vec3 places[] = {{-0.3f, -0.3f, 0.75f},
                         {0.3f, -0.3f, 0.75f},
                         {-0.3f, 0.3f, 0.75f},
                         {0.3f, 0.3f, 0.75f},
                         {0, 0, 1.2f}};
  for (int i = 0; i < pieces(look, 5); ++i) {
    emblem(p, iso(places[i].x, places[i].y, places[i].z), i == 4 ? 22.0f : 19.0f, look.sign);
  }
}

void gallery(P& p, const Look& look) {
  lot(p, soil);
  p.polygon(
      {{14, 66}, {22, 42}, {38, 24}, {54, 20}, {70, 32}, {84, 52}, {88, 68}, {66, 84}, {36, 84}},
      Paint::solid(look.wall, 1.2f, 9), 2);
  // The dark mouth comes before the timber, whose posts at x = 34 and 62 stand right on its edges
  // and cover them. The beam goes last and closes the frame at the top.
  p.polygon({{34, 83}, {34, 60}, {48, 52}, {62, 60}, {62, 83}}, {night, darker(night, 0.4f)}, 1);
  for (const float x : {34.0f, 62.0f}) p.line({{x, 84}, {x, 58}}, 4, Paint::solid(wood, 0.9f, 1));
  p.line({{30, 58}, {66, 58}}, 5, Paint::solid(wood, 0.9f, 1));
}

void mine(P& p, const Look& look) {
  if (look.body) gallery(p, look);
  const std::pair<Vec2, float> heaps[] = {{{73, 74}, 24}, {{26, 74}, 17}};
  // The larger heap on the right comes first, so it is the one that remains when only one is
  // shown.
  for (int i = 0; i < pieces(look, 2); ++i) emblem(p, heaps[i].first, heaps[i].second, look.sign);
}

void field(P& p, const Look& look) {
  // Without its body a field has nothing left to show, for it keeps no goods that could be drawn
  // alone.
  if (!look.body) return;
  lot(p, soil);
  for (int row = -3; row <= 3; ++row) {
    const float x = static_cast<float>(row) * 0.26f;
    for (int i = -3; i <= 3; ++i) {
      // Leaves out the rear quarter, 3 by 3 of the 7 by 7 places, so 40 plants remain. The middle
      // row and column, where x or i is 0, are kept.
      if (x < 0 && i < 0) continue;  // the hut stands there
      const Vec2 at = iso(x, static_cast<float>(i) * 0.26f);
      p.line({at, at - Vec2{0, 6}}, 2, Paint::solid(grass, 0.6f, 0));
      p.ellipse(at - Vec2{0, 8}, {2.4f, 4}, Paint::solid(look.top, 0.6f, 1.5f));
    }
  }
  const Box hut{-0.5f, -0.5f, 0.32f, 0, 0.5f};
  block(p, hut, look.wall);
  roof(p, hut, 0.55f, Color::fromHex("C9553F"));
}

void camp(P& p, const Look& look) {
  lot(p, soil);
  // These are places on the lot and not in the picture. A box of no height makes roof() start on
  // the ground, which turns it into a tent. The near corner is left to the fire.
  for (const Vec2 at : {Vec2{-0.5f, -0.5f}, Vec2{0.52f, -0.42f}, Vec2{-0.42f, 0.52f}})
    roof(p, {at.x, at.y, 0.3f, 0, 0}, 0.75f, look.top);
  p.ellipse(iso(0.3f, 0.3f), {10, 7}, Paint::solid(stone, 0.9f, 2));
  emblem(p, iso(0.3f, 0.3f, 0.3f), 17, "fire");
  pennant(p, iso(0, -0.1f), look.wall);
}

void temple(P& p, const Look& look) {
  lot(p, stone);
  block(p, {0, 0, 0.84f, 0, 0.14f}, marble);
  block(p, {0, 0, 0.5f, 0.14f, 0.9f}, darker(look.wall, 0.18f));
  // One column for each of the two front sides per step. They reach 19 units above their feet,
  // about 0.78 in lot heights, and so end near 0.94. The plate painted next begins at 0.92 and
  // hides their upper ends.
  for (const float at : {-0.62f, -0.2f, 0.22f, 0.64f}) {
    for (const Vec2 foot : {iso(at, 0.66f, 0.16f), iso(0.66f, at, 0.16f)})
      p.box({foot.x - 2.6f, foot.y - 19, 5.2f, 20}, 1.5f, Paint::solid(look.wall, 0.8f, 1.5f));
  }
  const Box plate{0, 0, 0.78f, 0.92f, 1.04f};
  block(p, plate, marble);
  roof(p, plate, 0.6f, look.top);
  // The tip of the roof lies at 1.04 + 0.6 = 1.64, so at 1.9 the sign floats over it and covers
  // only the very top.
  emblem(p, iso(0, 0, 1.9f), 24, look.sign);
}

void statue(P& p, const Look& look) {
  lot(p, stone, 0.85f);
  block(p, {0, 0, 0.55f, 0, 0.22f}, marble);
  block(p, {0, 0, 0.38f, 0.22f, 0.62f}, marble);
  const Paint body = Paint::solid(look.top, 1, 4);
  p.polygon({{39, 46}, {42, 24}, {50, 20}, {58, 24}, {61, 46}}, body, 2);
  // The raised arm ends at (34, 10), where the sign is placed at the end. Move the two together,
  // or the statue lets go of what it holds.
  p.line({{43, 27}, {34, 20}, {34, 10}}, 5, body);
  p.line({{57, 27}, {65, 36}}, 5, body);
  p.circle({50, 14}, 7, body);
  emblem(p, {34, 9}, 17, look.sign);
}

// A post, and low walls from it to those behind it. Its sign says where they go: l to the upper
// left, r to the upper right; e for a piece inside a line, which has no post.
void wall(P& p, const Look& look) {
  // With an empty sign there is neither e, l nor r, and a lone post is drawn.
  const bool post = look.sign.find('e') == look.sign.npos;
  // The next post stands one lot, that is 2 units, away and is 0.42 thick to each side, so the
  // line begins at -2 + 0.42 = -1.58. It ends at the near face of its own post, or runs on to 0.42
  // where there is none. With a post this gives a middle of -1 and a half length of 0.58.
  const float end = post ? -0.42f : 0.42f;  // the other end touches the next post
  const float middle = (end - 1.58f) / 2, half = (end + 1.58f) / 2;
  const auto line = [&](bool left) {
    const auto part = [&](float along, float length, float wide, float bottom, float top) {
      // Both directions share one set of measures: to the left the length lies along x, to the
      // right along y. The width goes into the other of the two, which is why the order of the
      // values differs.
      return left ? Box{along, 0, length, bottom, top, wide}
                  : Box{0, along, wide, bottom, top, length};
    };
    block(p, part(middle, half, 0.3f, 0, 0.62f), look.wall);
    // Battlements are set from the far end towards the viewer, so nearer ones cover those behind.
    // A line with a post gets three of them, one without gets five.
    for (float at = -1.4f; at < end; at += 0.42f) {
      block(p, part(at, 0.12f, 0.3f, 0.62f, 0.78f), look.top);
    }
  };
  if (look.sign.find('r') != look.sign.npos) line(false);
  if (look.sign.find('l') != look.sign.npos) line(true);
  if (!post) return;
  // The post comes after the lines since it stands in front of them. Its half width of 0.42 is the
  // number that the ends of the lines are reckoned from.
  block(p, {0, 0, 0.42f, 0, 0.95f}, look.wall);
  block(p, {0, 0, 0.5f, 0.95f, 1.08f}, look.top);
}

void arch(P& p, const Look& look) {
  lot(p, stone);
  const Box left{-0.55f, 0, 0.2f, 0, 1.2f, 0.35f}, right{0.55f, 0, 0.2f, 0, 1.2f, 0.35f};
  block(p, left, look.wall);
  block(p, right, look.wall);
  // The beam rests on both pillars at 1.2 and is a little deeper than they are, 0.4 against 0.35,
  // so it has to follow them. The sign sits on its front side at about half its height.
  const Box top{0, 0, 0.8f, 1.2f, 1.65f, 0.4f};
  block(p, top, lighter(look.wall, 0.1f));
  emblem(p, iso(0, 0.4f, 1.42f), 15, look.sign);
  block(p, {0, 0, 0.5f, 1.65f, 1.8f, 0.25f}, look.top);
}

void ship(P& p, const Look& look) {
  p.ellipse({50, 78}, {46, 16}, Paint::solid(water, 0, 4));
  // Hull, mast and sails are given straight in picture units, as a ship has no lot. The hull
  // covers the middle of the water, and the mast is painted over the hull.
  p.polygon({{10, 58}, {90, 52}, {78, 80}, {26, 82}}, Paint::solid(look.wall, 1.2f, 5), 2);
  p.line({{50, 58}, {50, 10}}, 3, Paint::solid(plank, 0.9f, 1));
  p.polygon({{52, 12}, {82, 46}, {52, 48}}, Paint::solid(look.top, 1, 4), 1);
  p.polygon({{48, 18}, {48, 49}, {24, 50}}, Paint::solid(marble, 1, 4), 1);
  emblem(p, {60, 36}, 14, look.sign);
}

void shadow(P& p, Vec2 radii) {
  p.ellipse({50, 78}, radii, {Color{0, 0, 0, 0.25f}, Color{0, 0, 0, 0.25f}, {}, 0, 0, 5});
}

// The sign is the colour of its fruits.
void fruits(P& p, const Look& look, const std::vector<Vec2>& places) {
  // An empty sign means a plant without fruits, and this test also keeps an empty text from being
  // read as a colour.
  if (look.sign.empty()) return;
  for (const Vec2 at : places) {
    p.circle(at, 4.5f, Paint::solid(Color::fromHex(look.sign), 0.9f, 2.5f));
  }
}

void tree(P& p, const Look& look) {
  shadow(p, {26, 9});
  p.line({{50, 80}, {50, 52}}, 9, Paint::solid(look.wall, 1.2f, 3));
  // The last circle fills the middle of the crown and has no outline, so it wipes away the inner
  // edges of the other three and leaves one common contour. It is told apart by its y of 46, which
  // no other circle may share.
  for (const Vec2 at : {Vec2{34, 48}, Vec2{66, 48}, Vec2{50, 30}, Vec2{50, 46}})
    p.circle(at, 19, Paint::solid(look.top, at.y == 46 ? 0 : 1.2f, 9));
  fruits(p, look, {{30, 46}, {44, 54}, {58, 40}, {70, 50}, {46, 28}, {59, 22}});
}

void bush(P& p, const Look& look) {
  shadow(p, {36, 10});
  // The same way of joining circles as in tree(), here with y = 68 for the one that has no
  // outline. Only the left lump takes the wall colour, which gives the bush a second tone.
  for (const Vec2 at : {Vec2{28, 66}, Vec2{72, 66}, Vec2{50, 56}, Vec2{50, 68}})
    p.circle(at, 16, Paint::solid(at.x < 50 ? look.wall : look.top, at.y == 68 ? 0 : 1.2f, 8));
  fruits(p, look, {{26, 62}, {40, 70}, {50, 54}, {60, 68}, {74, 62}});
}

// Lumps of ore in a rock; a small one has a sign.
void ore(P& p, const Look& look) {
  const float size = look.sign.empty() ? 1 : 0.72f;
  // The offset keeps the point (50, 78) in place while the size changes: at 0.72 the drawing
  // starts at (14, 21.84), and 14 + 50 * 0.72 is 50 again. Small and large rocks thus rest on the
  // same ground.
  p.within({50 - 50 * size, 78 - 78 * size}, size, false, [&] {
    shadow(p, {38, 12});
    p.polygon({{12, 74}, {20, 50}, {38, 32}, {58, 36}, {78, 52}, {88, 74}, {66, 86}, {32, 86}},
              Paint::solid(look.wall, 1.2f, 8), 2);
    for (const Vec2 at : {Vec2{38, 46}, Vec2{62, 54}, Vec2{32, 68}, Vec2{52, 72}, Vec2{74, 72}}) {
      p.polygon(
          {at + Vec2{-8, 2}, at + Vec2{-3, -7}, at + Vec2{7, -5}, at + Vec2{8, 4}, at + Vec2{0, 8}},
          Paint::solid(look.top, 1, 4), 1);
    }
  });
}

void tombstone(P& p, const Look& look) {
  p.ellipse({50, 78}, {34, 12}, Paint::solid(soil, 0.9f, 5));
  p.box({32, 28, 36, 50}, 16, Paint::solid(look.wall, 1.4f, 5));
  p.line({{50, 38}, {50, 62}}, 5, Paint::flat(look.top));
  p.line({{42, 46}, {58, 46}}, 5, Paint::flat(look.top));
}

// Grows by one storey of arches with each number.
void colosseum(P& p, const Look& look) {
  lot(p, sand);
  const float height = 7;
  p.ellipse(iso(0, 0), {33, 23}, Paint::solid(darker(look.wall, 0.1f), 0.9f, 3));
  // Storeys stop at five so that the picture stays within its bounds. With 0 there is no wall, and
  // the yard lies on the ground.
  for (int i = 0; i < std::min(look.number, 5); ++i) {
    const Vec2 foot = iso(0, 0) - Vec2{0, height * static_cast<float>(i)};
    drum(p, foot, 33, height, i % 2 ? look.top : look.wall);
    // Angle 0 is the point nearest to the viewer, and the steps reach 1.2 to both sides, which
    // makes nine arches on the front half. The limit lies above 1.2 so that rounding in the sum
    // cannot drop the last one.
    for (float angle = -1.2f; angle < 1.3f; angle += 0.3f) {
      const Vec2 at = foot + Vec2{33 * num::sin(angle), 23 * num::cos(angle)};
      p.box({at.x - 1.7f, at.y - 5.2f, 3.4f, 4.6f}, 1.5f, Paint::flat(darker(look.wall, 0.5f)));
    }
  }
  // Lies on top of the last storey, so the count has to be limited here just as in the loop above.
  // Three storeys lift it by 21.
  const Vec2 yard = iso(0, 0) - Vec2{0, height * static_cast<float>(std::min(look.number, 5))};
  p.ellipse(yard, {24, 16}, Paint::solid(darker(look.wall, 0.35f), 0.8f, 2));
  p.ellipse(yard + Vec2{0, 2}, {18, 11}, Paint::flat(sand));
}

// Its light burns once it is complete.
void lighthouse(P& p, const Look& look) {
  lot(p, stone);
  block(p, {0, 0, 0.66f, 0, 0.2f}, marble);
  const Vec2 foot = iso(0, 0, 0.2f);
  constexpr int complete = 3;
  for (int i = 0; i < std::min(look.number, complete); ++i) {
    const auto step = static_cast<float>(i);
    // Each storey stands on the one below and is 3 units narrower, with radii of 17, 14 and 11.
    // Three of them reach 39 units up, and the light is centred 7 above that.
    drum(p, foot - Vec2{0, 13 * step}, 17 - 3 * step, 13, i % 2 ? look.top : look.wall);
  }
  if (look.number >= complete) emblem(p, foot - Vec2{0, 46}, 22, look.sign);
}

void fountain(P& p, const Look& look) {
  lot(p, stone, 0.92f);
  drum(p, iso(0, 0), 34, 7, look.wall);
  // Lies at the height of the rim but is smaller than the basin, 28 against 34, so a ring of stone
  // remains around the water. The pillar follows and rises out of it.
  p.ellipse(iso(0, 0) - Vec2{0, 7}, {28, 19}, Paint::solid(look.top, 0.8f, 4));
  drum(p, iso(0, 0) - Vec2{0, 6}, 5, 20, look.wall);
  drum(p, iso(0, 0) - Vec2{0, 24}, 14, 4, look.wall);
  for (const float x : {-20.0f, -9.0f, 9.0f, 20.0f}) {
    // Each jet climbs to a third of its final distance and then falls outwards. For x = 20 it
    // passes (56.7, 20) and (66, 36) and ends at (70, 54).
    const Vec2 top{50 + x / 3, 20};
    p.line({{50, 34}, top, {50 + x * 0.8f, 36}, {50 + x, 54}}, 2.2f,
           Paint::flat(lighter(look.top, 0.55f)));
  }
}

void column(P& p, const Look& look) {
  lot(p, stone, 0.6f);
  block(p, {0, 0, 0.42f, 0, 0.2f}, look.wall);
  p.box({41, 12, 18, 50}, 2, Paint::solid(look.wall, 1.1f, 3));
  for (const float x : {46.0f, 50.0f, 54.0f})
    p.line({{x, 16}, {x, 58}}, 1.2f, Paint::flat(darker(look.wall, 0.18f)));
  p.box({36, 6, 28, 8}, 3, Paint::solid(look.top, 1.1f, 3));
}

// Every number is a flag of its own.
void banner(P& p, const Look& look) {
  static constexpr std::string_view colors[] = {"D9584A", "4E7FC0", "5DB348", "E0A52E",
                                                "8D63CB", "33A89A", "EFE9DA", "3A4258"};
  static constexpr std::string_view signs[] = {"star", "crown", "sword", "shield", "bolt", "wing"};
  // Numbers begin at 1 but the lists at 0. Without the lower limit a number of 0 would turn into a
  // huge index when it is mixed with the unsigned size.
  const int number = std::max(look.number - 1, 0);
  const Color cloth = Color::fromHex(colors[number % std::size(colors)]);
  // Never the colour of the cloth: 3n + 3 and n differ by an odd number, and the list has eight
  // entries. For n = 8 the cloth takes entry 0 and the stripe entry 3.
  const Color second = Color::fromHex(colors[(number * 3 + 3) % std::size(colors)]);
  p.ellipse({32, 68}, {13, 7}, Paint::solid(stone, 0.9f, 3));
  p.line({{32, 68}, {32, 6}}, 4, Paint::solid(plank, 1, 1.5f));
  p.polygon({{34, 10}, {86, 14}, {78, 30}, {86, 46}, {34, 44}}, Paint::solid(cloth, 1.2f, 4), 1);
  // Eight colours and six symbols alone would repeat after 24 flags. The stripe comes and goes
  // with every eight, so 48 of them differ and the 49th looks like the first.
  if (number / 8 % 2 == 1)
    p.polygon({{34, 22}, {82, 25}, {82, 35}, {34, 33}}, Paint::flat(second), 0);
  emblem(p, {56, 28}, 24, signs[number % std::size(signs)]);
}

void letter(P& p, const Look& look) {
  lot(p, stone, 0.72f);
  block(p, {0, 0, 0.5f, 0, 0.24f}, marble);
  p.text(text::upper(look.sign), {50, 28}, 62, 60, look.top, 2.5f);
}

// Stands around a building that is being raised to its next level.
void scaffold(P& p, const Look& look) {
  // The corners are listed from back to front. There is no lot here because the poles and rails
  // have to leave open what stands between them.
  for (const Vec2 at :
       {Vec2{-0.7f, -0.7f}, Vec2{0.75f, -0.7f}, Vec2{-0.7f, 0.75f}, Vec2{0.75f, 0.75f}})
    p.line({iso(at.x, at.y), iso(at.x, at.y, 1.1f)}, 3, Paint::solid(wood, 0.8f, 1));
  for (const float height : {0.6f, 1.05f}) {
    p.line({iso(-0.7f, 0.75f, height), iso(0.75f, 0.75f, height)}, 4,
           Paint::solid(look.top, 0.8f, 1));
    p.line({iso(0.75f, -0.7f, height), iso(0.75f, 0.75f, height)}, 4,
           Paint::solid(look.top, 0.8f, 1));
  }
  emblem(p, iso(0.1f, 0.1f, 0.7f), 26, "hammer");
}

void site(P& p, const Look& look) {
  lot(p, soil);
  // The unfinished walls reach only 0.3, well below the first rail at 0.6, and must be there
  // before the scaffold is put around them.
  block(p, {0.1f, 0.1f, 0.5f, 0, 0.3f}, look.wall);
  scaffold(p, look);
}

// Glows on the post of a wall; higher ones in other colours.
void rune(P& p, const Look& look) {
  constexpr Color glows[] = {{0.45f, 0.8f, 1},
                             {0.45f, 0.95f, 0.55f},
                             {1, 0.85f, 0.35f},
                             {1, 0.55f, 0.35f},
                             {0.85f, 0.5f, 1}};
  // Five colours take turns, so number 6 looks like number 1, and 0 is treated like 1. The copy is
  // not const because its opacity is set twice: faint for the halo, full for the arms.
  Color glow = glows[std::max(look.number - 1, 0) % std::size(glows)];
  const Vec2 middle = iso(0, 0, 0.62f);
  glow.a = 0.35f;
  p.circle(middle, 24, Paint::flat(glow));
  glow.a = 1;
  for (const Vec2 arm : {Vec2{0, -16}, {12, -4}, {-12, -4}, {9, 13}, {-9, 13}})
    p.line({middle, middle + arm}, 5, Paint::solid(glow, 0.6f, 1));
  p.circle(middle, 5, Paint::flat(Color::white()));
}

// Puffs that rise, grow and fade, over a roof.
void smoke(P& p, const Look& look) {
  for (int i = 0; i < 3; ++i) {
    // way runs from 0 at the roof towards 1, where a puff has faded out. Four frames move each
    // puff to where the next one started, so the row can repeat. With number 2 the second puff is
    // at (1 + 0.5) / 3 = 0.5, with radius 6 and half its opacity gone.
    const float way = (static_cast<float>(i) + static_cast<float>(look.number % 4) / 4) / 3;
    const Color puff{look.wall.r, look.wall.g, look.wall.b, 0.85f * (1 - way)};
    p.circle({62 + 8 * way + (i % 2 ? 3.0f : -3.0f) * way, 34 - 30 * way}, 3.5f + 5 * way,
             Paint::flat(puff));
  }
}

void rock(P& p, const Look& look) {
  shadow(p, {36, 11});
  p.polygon({{16, 74}, {24, 50}, {42, 36}, {58, 46}, {64, 78}, {30, 84}},
            Paint::solid(look.wall, 1.2f, 7), 2);
  p.polygon({{54, 76}, {62, 56}, {78, 56}, {86, 74}, {74, 82}}, Paint::solid(look.top, 1.2f, 5), 2);
}

// Burns on top of a well. The number gives its shape.
void flame(P& p, const Look& look) {
  // The lean changes with every number and the height goes through 11, 13 and 15, so six numbers
  // pass before a shape returns. Number 4 leans left with height 13 and has its tip at (51.5, 6).
  const float lean = look.number % 2 ? 2.5f : -2.5f;
  const float height = 11 + 2 * static_cast<float>(look.number % 3);
  // The outer flame comes first and the smaller inner one over it. Both are scaled around x = 54,
  // which keeps them on the same spot.
  for (const auto& [size, color] : {std::pair{1.0f, look.wall}, std::pair{0.55f, look.top}}) {
    p.polygon({{54 - 5 * size, 19},
               {54 + lean * size, 19 - height * size},
               {54 + 5 * size, 19},
               {54, 22}},
              Paint::flat(color), 2);
  }
}

// A pick in front of those who work. The number gives how far it is raised.
void tool(P& p, const Look& look) {
  constexpr float raised[] = {-20, 15, 50, 15};
  // Four frames swing from -20 degrees over 15 to 50 and back over 15, so the movement closes
  // without a jump.
  const float angle = raised[look.number % 4] * num::pi / 180;
  // An angle of 0 points straight up and a positive one leans to the right. across is along turned
  // by a quarter, which lets the head of the pick follow the handle.
  const Vec2 foot{47, 86}, along{num::sin(angle), -num::cos(angle)}, across{-along.y, along.x};
  const Vec2 head = foot + along * 19;
  p.line({foot, head}, 2.6f, Paint::solid(look.wall, 0.7f, 0.8f));
  p.line({head - across * 8 - along * 3, head, head + across * 8 - along * 3}, 3,
         Paint::solid(look.top, 0.7f, 0.8f));
}

// No two look alike: what still stands is higher here or there.
void ruin(P& p, const Look& look) {
  lot(p, soil, 0.9f);
  // Number 2 lowers the left remnant and number 3 raises the right one. Other numbers share the
  // heights 0.7 and 0.35.
  const float left = look.number == 2 ? 0.3f : 0.7f, right = look.number == 3 ? 0.9f : 0.35f;
  block(p, {-0.5f, -0.5f, 0.2f, 0, left}, look.wall);
  block(p, {0.4f, -0.5f, 0.25f, 0, right}, look.wall);
  p.line({iso(-0.5f, 0.5f), iso(0.3f, 0.2f, 0.2f)}, 5, Paint::solid(wood, 0.9f, 2));
  p.line({iso(0.2f, 0.6f), iso(0.5f, 0, 0.3f)}, 4, Paint::solid(plank, 0.9f, 2));
  for (const Vec2 at : {Vec2{-0.2f, 0}, Vec2{0.6f, 0.4f}, Vec2{-0.6f, 0.2f}})
    p.circle(iso(at.x, at.y), 4.5f, Paint::solid(look.top, 0.9f, 2));
}

// Traps show what waits in the ground.
void pit(P& p, const Look& look) {
  lot(p, darker(soil, 0.1f), 0.7f);
  p.ellipse(iso(0, 0), {27, 18}, Paint::solid(night, 1, 3));
  // The nearest spike is listed last so that it stands in front of the other two.
  for (const Vec2 foot : {Vec2{36, 68}, Vec2{64, 68}, Vec2{50, 75}})
    p.polygon({foot - Vec2{5, 0}, foot - Vec2{0, 30}, foot + Vec2{5, 0}},
              Paint::solid(look.wall, 1, 3), 0.5f);
}

void bomb(P& p, const Look& look) {
  lot(p, darker(soil, 0.1f), 0.7f);
  const float radius = look.sign == "big" ? 23 : 16;
  // The radius is taken off 74 so that large and small bombs rest at the same height: the middle
  // is at y = 51 for 23 and at 58 for 16.
  const Vec2 middle{50, 74 - radius}, end = middle + Vec2{radius * 0.9f, -radius * 1.2f};
  // The fuse begins inside the ball and is painted before it, so the ball hides its lower end.
  p.line({middle + Vec2{radius * 0.5f, -radius * 0.8f}, end}, 3, Paint::solid(plank, 0.8f, 0));
  p.circle(middle, radius, Paint::solid(look.wall, 1.2f, 6));
  p.ellipse(middle - Vec2{radius * 0.4f, radius * 0.45f}, {radius * 0.25f, radius * 0.2f},
            Paint::flat({1, 1, 1, 0.5f}));
  p.circle(end, 4, Paint::solid(look.top, 0.8f, 0));
}

void firework(P& p, const Look& look) {
  lot(p, darker(soil, 0.1f), 0.7f);
  // The middle rocket stands 8 units nearer to the viewer and is therefore the last to be painted.
  for (const float x : {33.0f, 67.0f, 50.0f}) {
    const float y = x == 50 ? 70 : 62;
    p.line({{x, y}, {x, y + 10}}, 2.5f, Paint::solid(plank, 0.8f, 0));
    p.box({x - 7, y - 28, 14, 28}, 2, Paint::solid(look.wall, 1, 4));
    p.polygon({{x - 9, y - 27}, {x, y - 44}, {x + 9, y - 27}}, Paint::solid(look.top, 1, 3), 1);
  }
}

void spring(P& p, const Look& look) {
  lot(p, darker(soil, 0.1f), 0.7f);
  if (!look.body) return p.ellipse({50, 70}, {24, 11}, Paint::solid(look.wall, 1, 4));  // pressed
  p.line({{38, 74}, {62, 69}, {38, 63}, {62, 57}, {38, 51}}, 4, Paint::solid(stone, 1, 2));
  p.ellipse({50, 46}, {24, 11}, Paint::solid(look.wall, 1, 4));
  emblem(p, {50, 34}, 28, "up");
}

void base(P& p, const Look& look) {
  lot(p, look.wall);
  // The smaller square in the wall colour is laid over the larger one in the top colour, which
  // leaves a frame 0.08 wide.
  for (const float size : {0.74f, 0.66f})
    p.polygon({iso(-size, -size), iso(size, -size), iso(size, size), iso(-size, size)},
              Paint::flat(size > 0.7f ? look.top : look.wall), 1);
  emblem(p, iso(0, 0), 34, look.sign);
}

struct Building {
  std::string_view key;  // as it stands in names, in lower case
  void (*draw)(P&, const Look&);
  std::string_view wall, top, sign;
};
// The first key found inside a name wins, so a key has to stand before any shorter one it
// contains: goldappletree before appletree before tree, rocket before rock, archertower before
// arch and tower. The last entry also serves names that match nothing and has to stay last.
constexpr Building buildings[] = {
    {"copperminesmall", ore, "A98F78", "D08243", "small"},
    {"copperminebig", ore, "A98F78", "D08243", ""},
    {"silverminesmall", ore, "8F949C", "DDE6EE", "small"},
    {"silverminebig", ore, "8F949C", "DDE6EE", ""},
    {"goldminesmall", ore, "9C8A72", "F6BE3B", "small"},
    {"goldminebig", ore, "9C8A72", "F6BE3B", ""},
    {"bush1", bush, "5F9B45", "74B050", ""},
    {"bush2", bush, "4F8F55", "66A565", "DE5B6A"},
    {"goldappletree", tree, "8C5E3A", "8FB84A", "F6BE3B"},
    {"appletree", tree, "8C5E3A", "6FA84B", "DE4B3F"},
    {"orangetree", tree, "8C5E3A", "5E9C4C", "F08A34"},
    {"peachtree", tree, "8C5E3A", "82B45C", "F2A0A8"},
    {"tombstone", tombstone, "B9B9BE", "85858E", ""},
    {"penquan", fountain, "E5DECF", "5EB9E6", ""},
    {"romazhu", column, "EFE9DA", "E0D6BF", ""},
    {"didflag", banner, "", "", ""},
    {"copperletter", letter, "", "D08243", ""},
    {"buildingsite", site, "C9B08A", "C99B5E", ""},
    {"buildingscaffold", scaffold, "C9B08A", "C99B5E", ""},
    {"runesign", rune, "", "", ""},
    {"wallrune", rune, "", "", ""},
    {"buildingsmoke", smoke, "F4F1EA", "", ""},
    {"wellflame", flame, "F08A34", "FFE27A", ""},
    {"worktool", tool, "B07B4A", "8997AC", ""},
    {"buildingruin", ruin, "B9B2A4", "A39B8C", ""},
    {"gwarcityb", ruin, "B9B2A4", "A39B8C", ""},
    {"gwarcity", castle, "CFC8BA", "5A78A8", ""},
    {"towncenter", castle, "EBD9B0", "D9584A", "crown"},
    {"smallcastle", castle, "CFC8BA", "5A78A8", ""},
    {"empirecastle", castle, "D5CCE0", "7A5CB8", "union"},
    {"dungeoncastle", castle, "A9A2B8", "4A4468", "skull"},
    {"goldmine", mine, "B59A78", "F6BE3B", "gold"},
    {"goldstorage", storage, "B07B4A", "E0A52E", "gold"},
    {"ironstorage", storage, "8997AC", "6E7F99", "iron"},
    {"barn", storage, "C98A63", "E6C56A", "food"},
    {"farm", field, "E3CB94", "F1C64B", ""},
    {"darkoil", mine, "6C6A7E", "3A3F58", "iron"},
    {"barracks", house, "C98A63", "B8483C", "sword"},
    {"militarycamp", camp, "D9584A", "E9DCC0", ""},
    {"laboratory", temple, "DDE6EA", "4E93C8", "potion"},
    {"shrine", temple, "F0E8D8", "8D63CB", "magic"},
    {"temple", temple, "F0E8D8", "C9A23A", "hammer"},
    {"smithy", house, "A9A39A", "5E6474", "hammer"},
    {"tavern", house, "D8B07A", "A35F3C", "cup"},
    {"alchemy", house, "B9C9B0", "4C9A78", "potion"},
    {"treasure", house, "E8D5A4", "D69A2E", "chest"},
    {"vault", storage, "8997AC", "C9A23A", "chest"},
    {"hut", house, "D9B98A", "C98F3C", "hammer"},
    {"archertower", tower, "CFC0A0", "B07B4A", "sword"},
    {"ballista", tower, "B07B4A", "8C5E3A", "war"},
    {"antiair", tower, "C4CCD8", "5A78A8", "wing"},
    {"firebombard", tower, "C98A63", "8E3B30", "fire"},
    {"icebombard", tower, "C9DDEA", "5E9FCB", "ice"},
    {"rocket", tower, "A7AEBB", "C0473B", "bomb"},
    {"helltower", tower, "6C5A6E", "3B2E46", "skull"},
    {"eagle", tower, "E3D3AC", "C9A23A", "wing"},
    {"slime", tower, "A9C98C", "5C9A4A", "potion"},
    {"pettower", tower, "BFD8CF", "33A89A", "pet"},
    {"petrally", base, "D9C79A", "33A89A", "pet"},
    {"heropost", base, "D9C79A", "C9A23A", "flag"},
    {"defensepostactive", base, "D9C79A", "D9584A", "sword"},
    {"defensepost", base, "D9C79A", "4E7FC0", "shield"},
    {"rallypoint", base, "D9C79A", "D9584A", "flag"},
    {"herorally", base, "D9C79A", "8D63CB", "flag"},
    {"archsculpture", arch, "EFE9DA", "C9A23A", "star"},
    {"kaixuanmen", arch, "EFE9DA", "C9A23A", "star"},
    {"jupiter", statue, "EFE9DA", "F0C04A", "bolt"},
    {"vulcan", statue, "EFE9DA", "C9743F", "fire"},
    {"diaosu", statue, "EFE9DA", "C9C3B4", ""},
    {"colosseum", colosseum, "E8D6AC", "DCC48E", ""},
    {"lighthouse", lighthouse, "EFE9DA", "D9584A", "fire"},
    {"wonder", statue, "EFE9DA", "58BDEB", "star"},
    {"vipship", ship, "A9703F", "D9584A", "crown"},
    {"brokenbuild", ruin, "B9B2A4", "A39B8C", ""},
    {"obstacle", rock, "A9A9A4", "8F9499", ""},
    {"zhangai", rock, "A9A9A4", "8F9499", ""},
    {"tree", tree, "8C5E3A", "6FA84B", ""},
    {"rock", rock, "A9A9A4", "8F9499", ""},
    {"trapper", pit, "C99B5E", "", ""},
    {"bigbomb", bomb, "C0473B", "F6BE3B", "big"},
    {"gfirework", firework, "F6BE3B", "D9584A", ""},
    {"firework", firework, "8D63CB", "5EB9E6", ""},
    {"goldenbomb", bomb, "F6BE3B", "D9584A", ""},
    {"bomb", bomb, "5A6280", "F6BE3B", ""},
    {"spring", spring, "5DB348", "", ""},
    {"wall", wall, "C4BBA8", "DDD5C4", ""},
    {"tower", tower, "CFC8BA", "8C94A8", ""},
    {"castle", castle, "CFC8BA", "5A78A8", ""},
    {"arch", arch, "EFE9DA", "C9A23A", ""},
    {"build", house, "E0C79C", "C9684A", ""},
};

constexpr std::string_view wallLevels[] = {"B07B4A", "B9B2A4", "D8D2C4", "8997AC",
                                           "6E7F99", "C98A63", "E0B04A", "7FB5D8",
                                           "9A7CCB", "4A4E68", "C8574A", "58B89A"};

// What higher levels are built of, beside their own colour.
constexpr std::string_view materials[] = {"B98F5F", "C9C3B4", "F3EEE2", "EAD08C", "C4CFE6"};

// The words are joined first so that a key like towncenter is found even when the name splits it.
// The result points into the fixed table and is null when no key fits.
const Building* find(const standIn::Words& words) {
  std::string joined = text::join(words.all, "");
  // The keys bush1 and bush2 end in a digit, so for bushes the number has to follow the joined
  // words.
  if (words.has("bush")) joined += std::to_string(words.number);
  for (const Building& one : buildings) {
    if (joined.find(one.key) != joined.npos) return &one;
  }
  return nullptr;
}

}  // namespace

int standIn::buildingLetters(const Words& words) {
  // An id word outranks every key, as the longest one has only 17 letters. Otherwise the length of
  // the key tells how close the match is: archertower scores 11 here, while figureLetters() gives
  // it 6 for archer.
  if (words.hasOne("bid tid nid did")) return 100;
  const Building* found = find(words);
  return found ? static_cast<int>(found->key.size()) : 0;
}

void standIn::building(ShapePainter& painter, const Words& words) {
  const Building* found = find(words);
  if (!found) found = &std::end(buildings)[-1];
  Look look{Color::fromHex(found->wall), Color::fromHex(found->top), found->sign, words.number};
  // fill asks for the goods without their building. A powerspring with number 0 is drawn pressed,
  // and both cases use the same switch.
  look.body = !words.has("fill") && !(words.has("powerspring") && words.number == 0);
  look.goods = !words.has("bare");
  const bool isWall = found->draw == wall;
  // Here the last word of the name replaces the sign from the table: the directions of a wall
  // piece or the text on a pedestal. It is borrowed from words, which must hold at least one word
  // and stays alive until the drawing is done.
  if (words.has("dir") || found->draw == letter) look.sign = words.all.back();
  if (isWall && words.number > 0) {
    // Walls change their whole colour with each level, and twelve colours take turns, so level 13
    // looks like level 1 again. The test above keeps level 0 away from the subtraction.
    look.wall = Color::fromHex(wallLevels[(words.number - 1) % std::size(wallLevels)]);
    look.top = lighter(look.wall, 0.25f);
  }
  const bool hasLevels = words.has("bid") && !isWall && look.body;
  if (hasLevels && words.number > 0) {
    // The material changes every three levels and stays the last one from level 12 on. Level 7
    // gives 7 / 3 = 2, the third material, mixed half and half with the building's own colour.
    const std::size_t material = std::min<std::size_t>(words.number / 3, std::size(materials) - 1);
    look.wall = Color::lerp(look.wall, Color::fromHex(materials[material]), 0.5f);
  }
  found->draw(painter, look);
  if (words.has("tid") && words.has("time")) emblem(painter, {82, 36}, 32, "clock");  // wears off
  // A golden tile at the edge of the lot for every three levels.
  for (int i = 0; i < std::min(words.number / 3, 4) && hasLevels; ++i) {
    // Starts at the near corner and goes on along the left front edge, with x at 0.84, 0.59, 0.34
    // and 0.09. Level 7 gets two tiles. The outer edge at 0.93 stays inside a lot of the usual
    // size.
    const float x = 0.84f - static_cast<float>(i) * 0.25f, y = 0.84f, half = 0.09f;
    painter.polygon({iso(x - half, y - half), iso(x + half, y - half), iso(x + half, y + half),
                     iso(x - half, y + half)},
                    Paint::solid(gold, 0.8f, 1));
  }
}
