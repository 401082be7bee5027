#include "engine/draw/Atlas.h"

#include "engine/draw/StandIn.h"
#include "engine/store/Files.h"

DESCRIBE(Atlas, Asset) { FIELDS(replacement); }

namespace {

// The atlases that come with the program and those made since, by name in lower case. The one
// without a name holds the pictures that all of them show.
struct Atlases {
  Dictionary<std::string, Ref<Atlas>> byName;

  Atlas& get(const std::string& name) {
    Ref<Atlas>& atlas = byName[text::lower(name)];
    if (!atlas) {
      atlas = Asset::own(std::make_unique<Atlas>());
      atlas->name = name;
    }
    return *atlas;
  }

  // "heroes/Athena@12.png"
  void load(const std::string& folder, const std::string& file) {
    const std::size_t slash = file.find('/'), dot = file.rfind('.');
    const std::string ending = text::lower(file.substr(std::min(dot, file.size())));
    if (ending != ".png" && ending != ".jpg") return;
    std::string picture = file.substr(slash == file.npos ? 0 : slash + 1);
    picture.resize(picture.rfind('.'));
    int border = 0;
    if (const std::size_t at = picture.rfind('@');
        at != picture.npos && text::parse(picture.substr(at + 1), border)) {
      picture.resize(at);
    }
    Atlas& atlas = get(slash == file.npos ? "" : file.substr(0, slash));
    if (const Ref<Texture> texture = Texture::load(folder + "/" + file)) {
      atlas.add(picture, texture, border);
      atlas.frames[picture].file = folder + "/" + file;
    }
  }

  Atlases() {
    const std::string folder = Files::application() + "/pictures";
    for (const std::string& file : Files::list(folder)) load(folder, file);
  }
};
Static<Atlases> atlases_;
Static<Dictionary<std::string, Atlas::Frame>> standIns_;

const Atlas& shownFor(const Atlas& atlas) {
  const Atlas* shown = &atlas;
  for (int i = 0; i < 8 && shown->replacement; ++i) shown = shown->replacement;
  return *shown;
}

}  // namespace

Ref<Atlas> Atlas::named(const std::string& name) { return &atlases_->get(name); }

std::vector<Ref<Atlas>> Atlas::all() {
  std::vector<Ref<Atlas>> found;
  for (const auto& [name, atlas] : atlases_->byName) {
    if (atlas) found.push_back(atlas);
  }
  return found;
}

Ref<Atlas> Atlas::holding(const std::string& picture) {
  for (const Ref<Atlas>& atlas : all()) {
    if (shownFor(*atlas).frames.contains(picture)) return atlas;
  }
  return {};
}

void Atlas::add(const std::string& picture, const Ref<Texture>& texture, int border) {
  Frame& frame = frames[picture];
  frame = {};
  frame.name = picture;
  frame.texture = texture;
  frame.foot = standIn::foot(picture);
  frame.outer = {0, 0, static_cast<float>(texture->width), static_cast<float>(texture->height)};
  const float width =
      static_cast<float>(std::clamp(border, 0, std::min(texture->width, texture->height) / 2));
  frame.inner = {width, width, frame.outer.width - 2 * width, frame.outer.height - 2 * width};
}

void Atlas::unloadTextures() {
  for (auto& [name, frame] : frames) {
    if (frame.texture && !frame.file.empty()) frame.texture->unload();
  }
}

bool Atlas::has(const std::string& picture) const {
  return shownFor(*this).frames.contains(picture) || atlases_->get("").frames.contains(picture);
}

const Atlas::Frame* Atlas::frame(const std::string& picture) const {
  const Frame* frame = shownFor(*this).frames.find(picture);
  if (!frame) frame = atlases_->get("").frames.find(picture);
  if (!frame) return standIn(picture);
  if (!frame->texture && !frame->file.empty()) frame->texture = Texture::load(frame->file);
  return frame;
}

const Atlas::Frame* Atlas::standIn(const std::string& picture) {
  if (picture.empty()) return nullptr;
  Frame& frame = (*standIns_)[picture];
  if (!frame.texture) frame = standIn::draw(picture);
  return &frame;
}
