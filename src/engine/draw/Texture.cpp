/*
 * Holds pictures as RGBA bytes and converts them from and to image files through SDL. Loading
 * reads the file and hands its bytes to decode(), which allocates through create() like every
 * other picture made here. Code that writes pixels calls changed(), which raises the version and
 * widens the area to be taken over.
 */
#include "engine/draw/Texture.h"

#include <SDL_image.h>

#include "engine/draw/TextureCopies.h"
#include "engine/store/Files.h"

DESCRIBE(Texture, Asset) { FIELDS(width, height); }

Texture::~Texture() { TextureCopies::forget(*this); }

Ref<Texture> Texture::create(std::string name, int width, int height) {
  auto made = std::make_unique<Texture>();
  made->name = std::move(name);
  made->width = std::max(width, 0);
  made->height = std::max(height, 0);
  // Negative sizes have become 0 by now, and the new pixels are transparent black.
  made->pixels.resize(std::size_t{4} * made->width * made->height);
  return Asset::own(std::move(made));
}

void Texture::changed() { changed({0, 0, static_cast<float>(width), static_cast<float>(height)}); }

void Texture::changed(Rect part) {
  ++version;
  // Adding two opposite corners widens the area to hold the part. Parts at 0 to 10 and at 50 to 60
  // merge into 0 to 60.
  changes.add({part.x, part.y});
  changes.add({part.right(), part.top()});
}

Ref<Texture> Texture::decode(std::string name, std::string_view bytes) {
  // Reads straight from the caller's bytes, which have to last until the decoding below is done.
  SDL_RWops* const source = SDL_RWFromConstMem(bytes.data(), static_cast<int>(bytes.size()));
  SDL_Surface* decoded = nullptr;
  if (source) {
    // The test puts the stream back to where it was, so the decoder starts at the beginning.
    if (IMG_isPNG(source)) {
      decoded = IMG_LoadPNG_RW(source);
    } else if (IMG_isJPG(source)) {
      decoded = IMG_LoadJPG_RW(source);
    } else {
      SDL_SetError("it is neither PNG nor JPEG");
    }
    SDL_RWclose(source);
  }
  // This format means the byte order R, G, B, A on any machine, as the pixels are kept.
  SDL_Surface* const surface =
      decoded ? SDL_ConvertSurfaceFormat(decoded, SDL_PIXELFORMAT_RGBA32, 0) : nullptr;
  SDL_FreeSurface(decoded);
  if (!surface) {
    Log::error("the picture {} cannot be read: {}", name, SDL_GetError());
    return {};
  }
  const Ref<Texture> made = create(std::move(name), surface->w, surface->h);
  // Goes row by row because a surface may pad its rows, so pitch can exceed 4 * w.
  for (int y = 0; y < surface->h; ++y) {
    std::memcpy(made->pixels.data() + std::size_t{4} * y * surface->w,
                static_cast<const char*>(surface->pixels) + std::size_t{1} * y * surface->pitch,
                std::size_t{4} * surface->w);
  }
  SDL_FreeSurface(surface);
  return made;
}

Ref<Texture> Texture::load(const std::string& file) {
  const std::optional<std::string> bytes = Files::read(file);
  if (bytes) return decode(file, *bytes);
  Log::error("the picture {} is missing", file);
  return {};
}

std::string Texture::png() const {
  // The surface borrows the pixels without copying them, and saving just reads them.
  SDL_Surface* const surface =
      SDL_CreateRGBSurfaceWithFormatFrom(const_cast<std::uint8_t*>(pixels.data()), width, height,
                                         32, 4 * width, SDL_PIXELFORMAT_RGBA32);
  // Incompressible pixels grow a little.
  std::string bytes(pixels.size() + pixels.size() / 64 + 4096, '\0');
  // This stream cannot grow, so running out of room makes the saving fail.
  SDL_RWops* const target = SDL_RWFromMem(bytes.data(), static_cast<int>(bytes.size()));
  const bool written = surface && target && IMG_SavePNG_RW(surface, target, 0) == 0;
  // The position after writing is the file's length; it must be read before the stream is closed.
  bytes.resize(written ? static_cast<std::size_t>(SDL_RWtell(target)) : 0);
  if (!written) Log::error("the picture {} cannot be written as PNG: {}", name, SDL_GetError());
  if (target) SDL_RWclose(target);
  SDL_FreeSurface(surface);
  return bytes;
}
