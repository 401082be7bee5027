#include "engine/draw/Font.h"

#include <SDL_ttf.h>

#include <filesystem>

DESCRIBE(Font, Asset) { FIELDS(replacement); }

namespace {

// The first one holds all four scripts; the others add signs, or step in where it is missing.
const std::vector<std::string> standardFiles{
    "/usr/share/fonts/truetype/wqy/wqy-microhei.ttc",
    "/usr/share/fonts/truetype/dejavu/DejaVuSans.ttf",
    "/usr/share/fonts/truetype/droid/DroidSansFallbackFull.ttf",
};
constexpr int measuredSize = 256;  // letters are measured at it and drawn at any other
constexpr int largestExact = 64;   // larger letters are drawn in steps of 8 pixels and scaled
constexpr int largest = 256;       // and from here on only scaled

// Letters of all fonts and sizes share a few textures. When those are full they all start afresh.
class Pages {
 public:
  static constexpr int size = 512, most = 24;

  // A free place; the texture's pixels there are white and clear.
  std::pair<Ref<Texture>, Rect> take(int width, int height) {
    if (x_ + width > size) {
      x_ = 0;
      y_ += rowHeight_;
      rowHeight_ = 0;
    }
    if (pages_.empty() || y_ + height > size) addPage();
    const Rect place{static_cast<float>(x_), static_cast<float>(y_), static_cast<float>(width),
                     static_cast<float>(height)};
    x_ += width;
    rowHeight_ = std::max(rowHeight_, height);
    return {pages_.back(), place};
  }
  bool full(int height) const {
    return static_cast<int>(pages_.size()) == most && y_ + rowHeight_ + height > size;
  }
  void clear() {
    for (const Ref<Texture>& page : pages_) {
      if (page) page->unload();
    }
    *this = {};
  }

 private:
  void addPage() {
    const Ref<Texture> page = Texture::create("letters", size, size);
    const std::uint8_t clear[]{255, 255, 255, 0};
    for (auto at = page->pixels.begin(); at != page->pixels.end(); at += 4)
      std::copy_n(clear, 4, at);
    pages_.push_back(page);
    x_ = y_ = rowHeight_ = 0;
  }

  std::vector<Ref<Texture>> pages_;
  int x_ = 0, y_ = 0, rowHeight_ = 0;
};

struct GlyphKey {
  const void* face;
  char32_t character;
  int size, outline;
  auto operator<=>(const GlyphKey&) const = default;
};

struct Glyphs {
  Pages pages;
  std::map<GlyphKey, Font::Glyph> known;
};
Static<Glyphs> glyphs_;

bool invisible(char32_t c) {
  return c < 0x20 || (c >= 0x7f && c < 0xa0) || (c >= 0x200b && c <= 0x200f) || c == 0xfeff;
}

// One font file, opened once to measure and once to draw: a change of size is slow.
struct Face {
  TTF_Font* measure = nullptr;
  TTF_Font* draw = nullptr;
  int drawnSize = 0;

  Font::Glyph render(char32_t character, int size, int outline);
};

Font::Glyph Face::render(char32_t character, int size, int outline) {
  if (std::exchange(drawnSize, size) != size) TTF_SetFontSize(draw, size);
  if (TTF_GetFontOutline(draw) != 0) TTF_SetFontOutline(draw, 0);
  int left = 0, top = 0;
  TTF_GlyphMetrics32(draw, character, &left, nullptr, nullptr, &top, nullptr);
  const int ascent = TTF_FontAscent(draw);
  if (outline != 0) TTF_SetFontOutline(draw, outline);
  SDL_Surface* const drawn = TTF_RenderGlyph32_Blended(draw, character, {255, 255, 255, 255});
  SDL_Surface* const surface =
      drawn ? SDL_ConvertSurfaceFormat(drawn, SDL_PIXELFORMAT_RGBA32, 0) : nullptr;
  SDL_FreeSurface(drawn);
  if (!surface || surface->w + 2 > Pages::size || surface->h + 2 > Pages::size) {
    SDL_FreeSurface(surface);
    return {};
  }

  // One clear pixel around each letter keeps its neighbours out when it is scaled.
  if (glyphs_->pages.full(surface->h + 2)) {
    glyphs_->pages.clear();
    glyphs_->known.clear();
  }
  const auto [texture, place] = glyphs_->pages.take(surface->w + 2, surface->h + 2);
  for (int y = 0; y < surface->h; ++y) {
    const auto* from = static_cast<const std::uint8_t*>(surface->pixels) + y * surface->pitch;
    std::uint8_t* to =
        texture->pixels.data() +
        4 * ((num::toInt(place.y) + 1 + y) * texture->width + num::toInt(place.x) + 1);
    for (int x = 0; x < surface->w; ++x) to[4 * x + 3] = from[4 * x + 3];
  }
  texture->changed(place);
  // The picture is as high as a line and wider than the letter; it grows where the letter juts out.
  const Vec2 start{static_cast<float>(std::max(-left, 0) + outline + 1),
                   static_cast<float>(std::max(ascent, top) + outline + 1)};
  SDL_FreeSurface(surface);
  return {texture, place, Vec2() - start};
}

}  // namespace

class Font::Faces {
 public:
  ~Faces() {
    for (const Face& face : all_) {
      TTF_CloseFont(face.measure);
      TTF_CloseFont(face.draw);
    }
  }

  bool open(const std::string& file) {
    if (!TTF_WasInit() && TTF_Init() != 0) return false;
    const Face face{TTF_OpenFont(file.c_str(), measuredSize), TTF_OpenFont(file.c_str(), 16)};
    if (!face.measure || !face.draw) return false;
    TTF_SetFontHinting(face.measure, TTF_HINTING_NONE);
    TTF_SetFontHinting(face.draw, TTF_HINTING_LIGHT_SUBPIXEL);
    all_.push_back(face);
    return true;
  }

  Face* having(char32_t character) const {
    for (Face& face : all_) {
      if (TTF_GlyphIsProvided32(face.measure, character)) return &face;
    }
    return nullptr;
  }

  float advance(char32_t character) const {
    const auto [place, added] = advances_.try_emplace(character, 0.0f);
    if (!added || invisible(character)) return place->second;
    const Face* face = having(character);
    int pixels = character < 0x1100 ? measuredSize / 2 : measuredSize;
    if (face || !all_.empty()) {
      TTF_GlyphMetrics32((face ? face : &all_.front())->measure, face ? character : missing,
                         nullptr, nullptr, nullptr, nullptr, &pixels);
    }
    return place->second = static_cast<float>(pixels) / measuredSize;
  }

  float ascent() const {
    int capital = measuredSize * 7 / 10;
    if (!all_.empty())
      TTF_GlyphMetrics32(all_.front().measure, 'H', nullptr, nullptr, nullptr, &capital, nullptr);
    return 0.5f + static_cast<float>(capital) / measuredSize / 2;
  }

  Glyph glyph(char32_t character, int size, int outline) const {
    if (invisible(character) || all_.empty()) return {};
    Face* face = having(character);
    if (!face) {
      face = &all_.front();
      character = missing;
    }
    size = std::clamp(size, 1, largest);
    outline = std::clamp(outline, 0, size / 4);
    const GlyphKey key{face->draw, character, size, outline};
    const auto known = glyphs_->known.find(key);
    if (known != glyphs_->known.end()) return known->second;
    const Glyph made = face->render(character, size, outline);
    return glyphs_->known[key] = made;
  }

  static constexpr char32_t missing = '?';

 private:
  mutable std::vector<Face> all_;
  mutable std::unordered_map<char32_t, float> advances_;
};

Font::Font() : faces_(new Faces) {}
Font::~Font() {
  // Another font may get this one's address.
  if (glyphs_.made()) glyphs_->known.clear();
}

Ref<Font> Font::make(std::string name, const std::vector<std::string>& files) {
  auto font = std::make_unique<Font>();
  bool any = false;
  for (const std::string& file : files) any |= font->faces_->open(file);
  if (!any) {
    Log::error("texts stay invisible: no font file could be opened ({}): {}",
               text::join(files, ", "), TTF_GetError());
  }
  font->name = std::move(name);
  return Asset::own(std::move(font));
}

Ref<Font> Font::standard() {
  static Static<Ref<Font>> standard;
  if (!*standard) *standard = make("standard", standardFiles);
  return *standard;
}

Ref<Font> Font::load(const std::string& file) { return make(file, {file}); }

const Font::Faces& Font::faces() const {
  const Font* font = this;
  for (int i = 0; i < 8 && font->replacement; ++i) font = font->replacement;
  return *font->faces_;
}

bool Font::has(char32_t character) const { return faces().having(character) != nullptr; }
float Font::advance(char32_t character) const { return faces().advance(character); }
float Font::ascent() const { return faces().ascent(); }
Font::Glyph Font::glyph(char32_t character, int size, int outline) const {
  return faces().glyph(character, size, outline);
}

void Font::draw(Canvas& canvas, char32_t character, Vec2 baseline, float size, Color color,
                float grey, float outline) const {
  if (!(size >= 1) || color.a <= 0) return;
  // Letters up to a certain size are never scaled and start on whole pixels, which keeps them
  // sharp.
  int pixels = num::round(std::min(size, float{largest}));
  const bool exact = pixels <= largestExact;
  if (!exact) pixels = (pixels + 7) / 8 * 8;
  const float scale = exact ? 1 : size / static_cast<float>(pixels);
  const Glyph letter = glyph(character, pixels, num::round(outline / scale));
  if (!letter.texture) return;
  Vec2 corner = baseline + letter.offset * scale;
  if (exact) corner = {std::floor(corner.x + 0.5f), std::floor(corner.y + 0.5f)};
  const float right = corner.x + letter.source.width * scale;
  const float bottom = corner.y + letter.source.height * scale;
  // Letters are white, so it is enough to take the colour out of the tint.
  canvas.quad(letter.texture, letter.source,
              {corner, {right, corner.y}, {right, bottom}, {corner.x, bottom}},
              greyed(color, grey));
}
