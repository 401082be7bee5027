/*
 * Finds assets by name and type, and keeps what it has loaded under its lower-case path. load()
 * and refer() go to find(), which tries the kinds that kindsOf() picks for the type. For each of
 * them a Kind turns the name into a path, and the second find() takes the asset from loaded_ or
 * has read() make it. part() then picks the object of the wanted type out of the asset. Records
 * lead back here, because their fields are filled through refer().
 */
#include "engine/store/AssetStore.h"

#include "engine/draw/Atlas.h"
#include "engine/draw/Font.h"
#include "engine/object/TemplateFile.h"
#include "engine/sound/SoundClip.h"
#include "engine/store/Files.h"
#include "engine/store/RecordText.h"
#include "engine/store/Resources.h"
#include "engine/store/TextAsset.h"

namespace {

// Keeps a template's nodes, so that they are unloaded like every other asset. Nobody can tell
// whether they are still in use, since Refs may point to any of them: so it stays in use itself.
class Template : public Asset {
 public:
  explicit Template(std::unique_ptr<Node> top) : node(std::move(top)) { name = node->name; }
  const std::unique_ptr<Node> node;
  const Ref<Template> self = this;
};

template <class T>
Ref<Asset> decoded(const std::string& name, const std::string& bytes) {
  return T::decode(name, bytes);
}
template <>
Ref<Asset> decoded<TextAsset>(const std::string& name, const std::string& bytes) {
  auto made = std::make_unique<TextAsset>();
  made->name = name;
  made->bytes = bytes;
  return Asset::own(std::move(made));
}

// Only the name is lowered for the comparison, so the end must be given in lower case. An empty
// end counts as not found, which lets shortName() go on past it.
bool cut(std::string& name, std::string_view end, bool atStart) {
  const std::string lower = text::lower(name);
  if (end.empty() || !(atStart ? lower.starts_with(end) : lower.ends_with(end))) return false;
  name.erase(atStart ? 0 : name.size() - end.size(), end.size());
  return true;
}

// What a caller who asked for a type gets from an asset: of a template its top node, or a component
// of that.
Object* part(Asset& asset, const Type& type) {
  const auto* kept = dynamic_cast<Template*>(&asset);
  if (!kept) return typeOf(asset) && typeOf(asset)->is(type) ? &asset : nullptr;
  // Node and its base classes get the top node; for other types the first component that fits is
  // taken.
  if (typeOf<Node>().is(type)) return kept->node.get();
  for (Component* component : kept->node->components()) {
    if (component->type().is(type)) return component;
  }
  return nullptr;
}

}  // namespace

// How one sort of asset is stored: its folder, its endings in the order in which they are tried,
// and what decodes its bytes.
struct AssetStore::Kind {
  const Type& type;
  std::string_view folder;
  std::vector<std::string_view> endings;
  // None for templates and data, which are texts that refer to other assets.
  Ref<Asset> (*decode)(const std::string& name, const std::string& bytes);

  bool isTemplate() const { return &type == &typeOf<Node>(); }
  bool isData() const { return &type == &typeOf<Asset>(); }
  // "pictures/Maps/Home.png" is "Maps/Home".
  std::string shortName(std::string path) const {
    cut(path, folder, true);
    for (std::string_view ending : endings) {
      if (cut(path, ending, false)) break;
    }
    return path;
  }
  // The name is shortened first, so "Home", "Home.png" and "pictures/Home.png" lead to the same
  // picture: pictures/Home.png or, when that is missing, pictures/Home.jpg.
  std::string file(const AssetFiles& files, const std::string& name) const {
    for (std::string_view ending : endings) {
      const std::string file = files.find(fmt::format("{}{}{}", folder, shortName(name), ending));
      if (!file.empty()) return file;
    }
    // A text may also lie outside of its folder; then it is found by its full path.
    return &type == &typeOf<TextAsset>() ? files.find(name) : "";
  }
};

// The order counts when several kinds are searched: the first that gives a fitting object wins.
const std::vector<AssetStore::Kind>& AssetStore::kinds() {
  static const std::vector<Kind> all{
      {typeOf<Node>(), "templates/", {".json"}, nullptr},
      {typeOf<Texture>(), "pictures/", {".png", ".jpg"}, decoded<Texture>},
      {typeOf<SoundClip>(), "sounds/", {".ogg", ".wav", ".mp3", ".flac"}, decoded<SoundClip>},
      {typeOf<Asset>(), "data/", {".json"}, nullptr},
      {typeOf<TextAsset>(), "data/", {".txt", ".bytes", ""}, decoded<TextAsset>}};
  return all;
}

// Where to look for what a caller wants; everywhere for a base class of several kinds.
std::vector<const AssetStore::Kind*> AssetStore::kindsOf(const Type& wanted) {
  const bool any = &wanted == &typeOf<Object>() || &wanted == &typeOf<Asset>();
  std::vector<const Kind*> fitting;
  const Kind* data = nullptr;
  for (const Kind& kind : kinds()) {
    // Components are looked for in templates. Every class of asset is also an Asset and so would
    // fit the data kind; that one is left out here and serves alone when no other kind fits, as
    // for a class of records.
    const bool fits = wanted.is(kind.type) || (kind.isTemplate() && wanted.is(typeOf<Component>()));
    if (any || (fits && !kind.isData())) fitting.push_back(&kind);
    if (kind.isData()) data = &kind;
  }
  return fitting.empty() ? std::vector{data} : fitting;
}

AssetStore::AssetStore(std::unique_ptr<AssetFiles> files) : files_(std::move(files)) {}

AssetStore::~AssetStore() {
  for (const auto& [path, asset] : loaded_) {
    // Takes back what remember() counted for this entry.
    if (asset) --asset->listed;
  }
}

void* AssetStore::load(const std::string& name, const Type& type) {
  Object* const found = find(name, type);
  if (!found) return nullptr;
  // The caller gets a bare pointer, so it must be the address of the wanted type's part, which may
  // differ from that of the Object.
  const Value::Instance instance = Type::instance(typeOf<Object>(), found);
  return instance.type->cast(instance.pointer, type);
}

Object* AssetStore::refer(const std::string& name, const Type& type) {
  if (&type == &typeOf<Atlas>()) return Atlas::named(name);
  if (&type == &typeOf<Font>() && name == "standard") return Font::standard();
  // The store's own asset goes before one of the same name in the application's store, which is
  // asked last.
  if (Object* own = find(name, type)) return own;
  AssetStore& application = Resources::store();
  return this == &application ? nullptr : application.find(name, type);
}

Object* AssetStore::find(const std::string& name, const Type& type) {
  if (!Files::isPlain(name)) {
    Log::error("{:?} is refused: it is no name of an asset", name);
    return nullptr;
  }
  for (const Kind* kind : kindsOf(type)) {
    const Ref<Asset> asset = find(*kind, name, type);
    // An asset that loads but holds nothing of the wanted type is passed over, and the next kind
    // is tried.
    if (Object* found = asset ? part(*asset, type) : nullptr) return found;
  }
  return nullptr;
}

Ref<Asset> AssetStore::find(const Kind& kind, const std::string& name, const Type& type) {
  // Some templates have a name only.
  const std::string path =
      kind.isTemplate() ? "templates/" + kind.shortName(name) + ".json" : kind.file(*files_, name);
  const std::string key = text::lower(path);
  if (path.empty()) return {};
  if (Ref<Asset> known = loaded_.get(key)) return known;
  // Holds the paths whose loading is under way. When template A needs B and B needs A, the second
  // request for A ends here instead of going round without end.
  if (!loading_.insert(key).second) {
    Log::error("{} refers to itself", path);
    return {};
  }
  Ref<Asset> made;
  guarded("loading " + path, [&] { made = read(kind, path, type); });
  loading_.erase(key);
  if (made) remember(key, made);
  return made;
}

Ref<Asset> AssetStore::read(const Kind& kind, const std::string& path, const Type& type) {
  if (kind.isTemplate()) {
    std::unique_ptr<Node> node = TemplateFile::load(*this, kind.shortName(path));
    if (!node) return {};
    return Asset::own(std::make_unique<Template>(std::move(node)));
  }
  if (!kind.decode) return readData(path, type);
  const std::string name = kind.shortName(path);
  // Only the last part becomes the asset's name: "pictures/Maps/Home.png" is "Home". Without a
  // slash, npos + 1 is 0 and the whole name stays.
  return kind.decode(name.substr(name.rfind('/') + 1), files_->read(path));
}

Ref<Asset> AssetStore::readData(const std::string& path, const Type& type) {
  json::Lines lines;
  const Value content = json::read(files_->read(path), path, lines);
  if (!content.map()) throw JsonError(path + ": it holds no record");
  ValueMap& fields = **content.get<Value::Map>();
  const Value* is = fields.find("is");
  // A record without "is" becomes the type that was asked for. Either way it must be a class below
  // Asset that can be made, not Asset itself.
  const Type* made = is ? Type::find(is->text()) : &type;
  if (!made || !made->is(typeOf<Asset>()) || !made->canMake() || made == &typeOf<Asset>()) {
    throw JsonError(path + ": \"is\" must name the class of the record");
  }
  // Removed so that the reader does not meet it among the fields.
  fields.remove("is");

  void* const record = made->create();
  // The asset owns the object from here on; record stays its address as the made class, which
  // fill() gets together with that type.
  Ref<Asset> asset =
      Asset::own(std::unique_ptr<Asset>(static_cast<Asset*>(made->cast(record, typeOf<Asset>()))));
  // "data/Levels/First.json" is named "First".
  asset->name = path.substr(path.rfind('/') + 1, path.rfind('.') - path.rfind('/') - 1);
  remember(text::lower(path), asset);  // a record that it refers to may refer to it
  RecordReader reader;
  reader.file = path;
  reader.lines = &lines;
  reader.namesMustExist = true;
  reader.find = [this](const std::string& name, const Type& wanted) { return refer(name, wanted); };
  reader.fill(*made, record, fields);
  return asset;
}

// Expects a lower-case path. A record comes here twice, from readData() and then from find(); the
// comparison keeps it from being counted twice.
void AssetStore::remember(const std::string& path, const Ref<Asset>& asset) {
  Ref<Asset>& known = loaded_[path];
  if (known == asset) return;
  known = asset;
  ++asset->listed;
}

std::vector<std::string> AssetStore::paths() const { return files_->names(); }

std::vector<Object*> AssetStore::loadAll() {
  std::vector<Object*> all;
  for (const std::string& path : paths()) {
    // Object as the wanted type opens all kinds to the path; a template is listed as its top node.
    // What cannot be loaded is left out.
    if (Object* loaded = find(path, typeOf<Object>())) all.push_back(loaded);
  }
  return all;
}

void AssetStore::unloadAll() {
  for (const Ref<Asset>& asset : loaded_.values()) {
    // Letting go of the Refs in loaded_ would not be enough, since a Template holds one to itself.
    if (asset) asset->unload();
  }
  loaded_.clear();
}
