/*
 * Makes and keeps copies of a texture's pixels, one for each pair of halvings and grey step asked
 * for: SDL textures for the renderer and premultiplied pixels for drawing into memory. get and
 * paint both pass through copiesOf, which compares versions and lets follow update or drop what is
 * out of date; what is then missing is made from look. Copies are found by the texture's address,
 * so forget has to run before another texture can take that address.
 */
#include "engine/draw/TextureCopies.h"

#include <SDL.h>

#include "engine/draw/Painter.h"

namespace {

constexpr int greySteps = 8;

// Takes over a part of RGBA pixels.
void multiply(const std::uint8_t* pixels, Painted& paint, SDL_Rect part) {
  static std::uint64_t versions = 0;
  paint.version = ++versions;
  for (int y = part.y; y < part.y + part.h; ++y) {
    const std::uint8_t* from =
        pixels + std::size_t{4} * (std::size_t{1} * y * paint.width + part.x);
    std::uint32_t* to = paint.row(y) + part.x;
    for (int x = 0; x < part.w; ++x, from += 4, ++to) {
      const std::uint32_t alpha = from[3];
      // Colour is multiplied by alpha, and adding 127 rounds to the nearest: 200 at alpha 128 is
      // (25600 + 127) / 255 = 100. No colour part can exceed alpha.
      const auto color = [&](int c) { return (from[c] * alpha + 127) / 255; };
      *to = color(0) | color(1) << 8 | color(2) << 16 | alpha << 24;
    }
  }
}

// The textures are bare pointers and there is no destructor to free them, so clear has to run
// before an entry is erased.
struct Copies {
  using Key = std::pair<int, int>;  // halvings and step of grey
  int version = 0;
  std::map<Key, SDL_Texture*> onCard;
  std::map<Key, std::shared_ptr<Painted>> painted;

  void clear() {
    for (const auto& [key, copy] : onCard) SDL_DestroyTexture(copy);
    onCard.clear();
    painted.clear();
  }

  // After a change of a part only the copies of full size are kept, and that part written into
  // them.
  void follow(const Texture& texture) {
    version = texture.version;
    // Taking the area resets it for both kinds of copies at once, so both have to be brought up to
    // date in this one call.
    const Bounds changes = std::exchange(texture.changes, {});
    const SDL_Rect part{num::toInt(changes.min.x), num::toInt(changes.min.y),
                        num::toInt(changes.size().x), num::toInt(changes.size().y)};
    if (part.w >= texture.width && part.h >= texture.height) return clear();
    std::map<Key, SDL_Texture*> keptOnCard;
    std::map<Key, std::shared_ptr<Painted>> keptPainted;
    // Extracting takes the copy out of the map, so that the clear below does not destroy it.
    if (const auto full = onCard.extract({0, 0})) {
      SDL_UpdateTexture(
          full.mapped(), &part,
          texture.pixels.data() + 4 * (std::size_t{1} * part.y * texture.width + part.x),
          4 * texture.width);
      keptOnCard[{0, 0}] = full.mapped();
    }
    // Written into the same Painted, so whoever shares it sees the new pixels under a new version.
    if (auto full = painted.extract({0, 0})) {
      multiply(texture.pixels.data(), *full.mapped(), part);
      keptPainted.insert(std::move(full));
    }
    clear();
    onCard = std::move(keptOnCard);
    painted = std::move(keptPainted);
  }
};

Static<std::unordered_map<const Texture*, Copies>> copies_;

struct Pixels {
  int width, height;
  std::vector<std::uint8_t> bytes;

  const std::uint8_t* at(int x, int y) const {
    // Clamping repeats the border, so at(-1, 0) gives pixel (0, 0); width and height have to be at
    // least 1.
    x = std::clamp(x, 0, width - 1);
    y = std::clamp(y, 0, height - 1);
    return bytes.data() + std::size_t{4} * (std::size_t{1} * y * width + x);
  }
};

// The mean colour of some pixels, each counted by its alpha.
template <std::size_t N>
std::array<std::uint8_t, 4> mean(const std::array<const std::uint8_t*, N>& pixels) {
  // Weighting keeps invisible pixels from tinting the result: two opaque pixels of red 255 and two
  // invisible ones give red 255 with alpha (510 + 2) / 4 = 128.
  int sum[4] = {};
  for (const std::uint8_t* pixel : pixels) {
    for (int c = 0; c < 3; ++c) sum[c] += pixel[c] * pixel[3];
    sum[3] += pixel[3];
  }
  // With nothing visible there is no weight to divide by, so the first pixel's colour stands in.
  if (sum[3] == 0) return {pixels[0][0], pixels[0][1], pixels[0][2], 0};
  const auto share = [](int value, int count) {
    return static_cast<std::uint8_t>((value + count / 2) / count);
  };
  return {share(sum[0], sum[3]), share(sum[1], sum[3]), share(sum[2], sum[3]),
          share(sum[3], static_cast<int>(N))};
}

Pixels halved(const Pixels& full) {
  // Odd sizes round up: a width of 5 gives 3, and the last column reads 4 and 5, which at clamps
  // back to 4.
  Pixels half{(full.width + 1) / 2, (full.height + 1) / 2, {}};
  half.bytes.resize(std::size_t{4} * half.width * half.height);
  std::uint8_t* to = half.bytes.data();
  for (int y = 0; y < half.height; ++y) {
    for (int x = 0; x < half.width; ++x, to += 4) {
      const auto color = mean<4>({full.at(2 * x, 2 * y), full.at(2 * x + 1, 2 * y),
                                  full.at(2 * x, 2 * y + 1), full.at(2 * x + 1, 2 * y + 1)});
      std::copy(color.begin(), color.end(), to);
    }
  }
  return half;
}

void takeColorOut(Pixels& pixels, int step) {
  for (std::size_t i = 0; i < pixels.bytes.size(); i += 4) {
    std::uint8_t* const p = pixels.bytes.data() + i;
    // The weights add up to 256, so white keeps its 255. (200, 100, 50) gives 31900 / 256 = 124,
    // and at step 4 of 8 red becomes (800 + 496) / 8 = 162.
    const int grey = (p[0] * 77 + p[1] * 151 + p[2] * 28) / 256;
    for (int c = 0; c < 3; ++c)
      p[c] = static_cast<std::uint8_t>((p[c] * (greySteps - step) + grey * step) / greySteps);
  }
}

// Gives invisible pixels the colour of their neighbours: smoothing mixes it into the edge.
void spreadEdges(Pixels& pixels) {
  // Reading from a copy keeps colours just filled in from spreading on within the same pass.
  const Pixels before = pixels;
  for (int y = 0; y < pixels.height; ++y) {
    for (int x = 0; x < pixels.width; ++x) {
      if (before.at(x, y)[3] != 0) continue;
      const auto color =
          mean<8>({before.at(x - 1, y), before.at(x + 1, y), before.at(x, y - 1),
                   before.at(x, y + 1), before.at(x - 1, y - 1), before.at(x + 1, y - 1),
                   before.at(x - 1, y + 1), before.at(x + 1, y + 1)});
      std::copy_n(color.begin(), 3,
                  pixels.bytes.data() + 4 * (std::size_t{1} * y * pixels.width + x));
    }
  }
}

Pixels look(const Texture& texture, int halvings, int step) {
  Pixels pixels{texture.width, texture.height, texture.pixels};
  for (int i = 0; i < halvings; ++i) pixels = halved(pixels);
  if (step > 0) takeColorOut(pixels, step);
  return pixels;
}

SDL_Texture* make(SDL_Renderer* renderer, const Texture& texture, int halvings, int step) {
  Pixels pixels = look(texture, halvings, step);
  // Needed just for the card: its linear scaling mixes neighbours, while multiply turns invisible
  // pixels to zero whatever their colour.
  spreadEdges(pixels);
  SDL_Texture* const made = SDL_CreateTexture(
      renderer, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, pixels.width, pixels.height);
  if (!made) {
    Log::error("the picture {} cannot be drawn: {}", texture.name, SDL_GetError());
    return nullptr;
  }
  SDL_UpdateTexture(made, nullptr, pixels.bytes.data(), 4 * pixels.width);
  SDL_SetTextureBlendMode(made, SDL_BLENDMODE_BLEND);
  SDL_SetTextureScaleMode(made, SDL_ScaleModeLinear);
  return made;
}

Copies& copiesOf(const Texture& texture) {
  Copies& copies = (*copies_)[&texture];
  if (copies.version != texture.version) copies.follow(texture);
  return copies;
}

// Rounding to steps bounds the number of copies: 0.3 is 2.4 and shares step 2 with 0.25.
int stepOf(float grey) { return num::round(num::clamp(grey, 0.0f, 1.0f) * greySteps); }

}  // namespace

SDL_Texture* TextureCopies::get(SDL_Renderer* renderer, const Texture& texture, int halvings,
                                float grey) {
  const int step = stepOf(grey);
  // A refused texture stays in the map as null, so later draws neither try nor log again while
  // that entry lasts.
  const auto [place, missing] = copiesOf(texture).onCard.try_emplace({halvings, step});
  if (missing) place->second = make(renderer, texture, halvings, step);
  return place->second;
}

const std::shared_ptr<Painted>& TextureCopies::paint(const Texture& texture, int halvings,
                                                     float grey) {
  const int step = stepOf(grey);
  std::shared_ptr<Painted>& paint = copiesOf(texture).painted[{halvings, step}];
  if (!paint) {
    const Pixels pixels = look(texture, halvings, step);
    paint = std::make_shared<Painted>(pixels.width, pixels.height);
    multiply(pixels.bytes.data(), *paint, {0, 0, paint->width, paint->height});
  }
  return paint;
}

void TextureCopies::forget(const Texture& texture) {
  if (!copies_.made()) return;
  const auto place = copies_->find(&texture);
  if (place == copies_->end()) return;
  place->second.clear();
  copies_->erase(place);
}

void TextureCopies::clear() {
  if (!copies_.made()) return;
  for (auto& [texture, copies] : *copies_) copies.clear();
  copies_->clear();
}
