#include "devtools/csv/AssetDataReader.h"

#include "core/logs/ZVGdb.h"
#include "devtools/csv/CSVReader.h"
#include "engine/store/Files.h"
#include "engine/time/Clock.h"

using CSV::CSVReader;

namespace ZVTools {

DESCRIBE(AssetDataReader) { FIELDS(importFile); }

AssetDataReader& AssetDataReader::Instance() {
  static Static<AssetDataReader> reader;
  return *reader;
}

// Fields and cells

namespace {

bool isHidden(const Field& field) { return field.address || field.marks.find<HiddenInEditor>(); }

bool isCollection(const Field& field) {
  return field.type->element || field.type->kind == Kind::SharedMap;
}

// The class of a collection's elements, or of a dictionary's keys; none for numbers and texts.
const Type* elementClass(const Field& field) {
  const ValueType* const first = field.type->key ? field.type->key : field.type->element;
  return first ? first->described() : nullptr;
}

void addTitle(std::vector<std::string>& titles, const std::string& name) {
  if (std::ranges::find(titles, name) == titles.end()) titles.push_back(name);
}

std::string textOf(const Field& field, const void* record) {
  const Value value = field.get(record);
  if (const float* number = value.get<float>())
    return fmt::format("{}", *number);  // reads the same
  if (field.type->kind == Kind::Enum) {
    const EnumType* const known = EnumType::find(field.type->name);
    if (known) return known->text(value.as<int>());
  }
  return value.text();
}

// A cell never spans lines. The reader takes two quotes at its start for the start of a quoted one.
std::string cellOf(const std::string& text) {
  const std::string cell = text::replace(text::replace(text, "\n", "\\n"), "\"", "\"\"");
  const bool enclosed = text.find_first_of(",\r") != text.npos || text.starts_with("\"\"");
  return enclosed ? "\"" + cell + "\"" : cell;
}

}  // namespace

// Writing

bool AssetDataReader::IsValidObject(const Type& tgtType, const std::string& flag,
                                    bool useFlag) const {
  return flag.empty() || (tgtType.field(flag) != nullptr) == useFlag;
}

void AssetDataReader::FillAllTitles(Titles& titles, const std::vector<Value>& assets,
                                    const std::string& flag, bool useFlag) const {
  std::vector<const Field*> collections;
  for (const Value& asset : assets) {
    const Value::Instance* const object = asset.instance();
    if (!object || !IsValidObject(*object->type, flag, useFlag)) continue;
    for (const Field& field : object->type->fields) {
      if (isCollection(field)) {
        collections.push_back(&field);
      } else if (!isHidden(field)) {
        addTitle(titles, field.name);
      }
    }
  }
  for (const Field* field : collections) {
    if (const Type* element = elementClass(*field)) FillTypeTitles(titles, *element);
  }
}

void AssetDataReader::FillTypeTitles(Titles& titles, const Type& arrType) const {
  for (const Field& field : arrType.fields) {
    if (!isHidden(field)) addTitle(titles, field.name);
  }
}

const Field* AssetDataReader::GetUpgradeField(const Type& asset, const Type& upgrade) const {
  const auto found = std::ranges::find_if(asset.fields, [&](const Field& field) {
    const Type* const element = field.type->key ? nullptr : elementClass(field);
    return element && element->is(upgrade);
  });
  return found == asset.fields.end() ? nullptr : &*found;
}

void AssetDataReader::ReadObjectFields(const Titles& titles, Row& rowCtx,
                                       const Value& srcObj) const {
  const Value::Instance* const object = srcObj.instance();
  if (!object) return;
  for (const Field& field : object->type->fields) {
    const auto title = std::ranges::find(titles, field.name);
    if (title == titles.end() || isCollection(field) || isHidden(field)) continue;
    rowCtx[title - titles.begin()] = cellOf(textOf(field, object->pointer));
  }
}

std::vector<AssetDataReader::Row> AssetDataReader::ExportOneAssetDatas(const Titles& titles,
                                                                       const Value& bld,
                                                                       const Type& upgrade) const {
  const Value::Instance* const asset = bld.instance();
  if (!asset) return {};
  const Field* const field = GetUpgradeField(*asset->type, upgrade);
  const Value held = field ? field->get(asset->pointer) : Value();
  if (!held.list()) ZVTools::ZVGdb::E("No upgrade data " + asset->type->name);
  const ValueList upgrades = held.list() ? *held.list() : ValueList();

  const auto key = std::ranges::find(titles, mKeyLv);
  std::vector<Row> rows;
  for (std::size_t level = 0; level < std::max<std::size_t>(upgrades.size(), 1); ++level) {
    Row& row = rows.emplace_back(titles.size());
    if (key != titles.end()) row[key - titles.begin()] = std::to_string(level + 1);
    ReadObjectFields(titles, row, bld);
    if (level < upgrades.size()) ReadObjectFields(titles, row, upgrades[level]);
  }
  return rows;
}

bool AssetDataReader::WriteContextToFile(const std::string& prefixName, const Titles& titles,
                                         const std::vector<Row>& contexts) const {
  std::string text = text::join(titles, ",") + "\n";
  for (const Row& row : contexts) text += text::join(row, ",") + "\n";
  const std::string minute = Clock::localDate(Clock::unixSeconds(), "yyyy_MM_dd_HH_mm");
  return Files::write(prefixName + minute + ".csv", text);
}

void AssetDataReader::ExportAssetToCsv(const std::string& prefixName,
                                       const std::vector<Value>& assets, const Type& upgrade,
                                       const Titles& seqTitles, const std::string& key,
                                       const std::string& flag, bool useFlag) {
  mKeyLv = key;
  Titles titles = {key};
  titles.insert(titles.end(), seqTitles.begin(), seqTitles.end());
  FillAllTitles(titles, assets, flag, useFlag);
  std::vector<Row> rows;
  for (const Value& asset : assets) {
    const Value::Instance* const object = asset.instance();
    if (!object || !IsValidObject(*object->type, flag, useFlag)) continue;
    std::ranges::move(ExportOneAssetDatas(titles, asset, upgrade), std::back_inserter(rows));
  }
  WriteContextToFile(prefixName, titles, rows);
}

void AssetDataReader::ExportAssetToCsv(const std::string& prefixName,
                                       const std::vector<Value>& srcLst, const Type& type,
                                       const Titles& seqTitles) {
  Titles titles = seqTitles;
  FillTypeTitles(titles, type);
  std::vector<Row> rows;
  for (const Value& record : srcLst)
    std::ranges::move(ExportOneAssetDatas(titles, record, type), std::back_inserter(rows));
  WriteContextToFile(prefixName, titles, rows);
}

// Reading

void AssetDataReader::FillSingleAssetData(void* tgtObj, const Type& type,
                                          const RowMap& data) const {
  for (const Field& field : type.fields) {
    const std::string* const text = data.find(field.name);
    if (!text || text->empty() || isHidden(field)) continue;
    Value value;
    if (field.type->kind != Kind::Bool) {
      value = CSVReader::Instance().GetCellValue(*field.type, *text);
    } else if (const std::string word = text::lower(text::trim(*text));
               word == "true" || word == "false") {
      value = word == "true";
    } else {
      throw std::invalid_argument("this is neither True nor False: " + *text);
    }
    if (!value.isNone()) field.set(tgtObj, value);
  }
}

std::vector<AssetDataReader::Record> AssetDataReader::LoadDataFromCsv(const std::string& csvTxt,
                                                                      const std::string& keyName,
                                                                      const Type& type) const {
  std::vector<Record> records;
  for (const RowMap& row : CSVReader::Instance().ReadCsvDiagram(csvTxt)) {
    if (!row.contains(keyName)) continue;
    records.push_back(type.make());
    FillSingleAssetData(records.back().get(), type, row);
  }
  return records;
}

std::optional<std::vector<AssetDataReader::Record>> AssetDataReader::LoadAssetFromCsv(
    const std::string& keyName, const Type& type) const {
  const std::optional<std::string> text = Files::read(importFile);
  if (!text) return std::nullopt;
  return LoadDataFromCsv(*text, keyName, type);
}

void AssetDataReader::LoadAssetFromCsv(const std::vector<Value>& assets, const Type& upgrade,
                                       const std::string& keyName) const {
  const std::optional<std::string> text = Files::read(importFile);
  if (!text) return;
  std::set<const void*> begun;
  for (const RowMap& row : CSVReader::Instance().ReadCsvDiagram(*text)) {
    const std::string* const key = row.find(keyName);
    const Value::Instance* const asset =
        key ? GetTargetObjectByKey(assets, keyName, *key) : nullptr;
    if (!asset) continue;
    FillSingleAssetData(asset->pointer, *asset->type, row);
    const Field* const field = GetUpgradeField(*asset->type, upgrade);
    if (!field || field->type->count(field->in(asset->pointer)) < 0) continue;
    if (begun.insert(asset->pointer).second) field->type->resize(field->in(asset->pointer), 0);
    FillUpgradeAssetData(*field, asset->pointer, *elementClass(*field), row);
  }
}

const Value::Instance* AssetDataReader::GetTargetObjectByKey(const std::vector<Value>& assets,
                                                             const std::string& key,
                                                             const std::string& kVal) const {
  for (const Value& asset : assets) {
    const Value::Instance* const object = asset.instance();
    const Field* const field = object ? object->type->field(key) : nullptr;
    if (field && textOf(*field, object->pointer) == kVal) return object;
  }
  return nullptr;
}

void AssetDataReader::FillUpgradeAssetData(const Field& upFld, void* tgtObj, const Type& upgrade,
                                           const RowMap& data) const {
  const Record made = upgrade.make();
  FillSingleAssetData(made.get(), upgrade, data);
  ValueList rows = *upFld.get(tgtObj).list();
  rows.push_back(Value::Instance{&upgrade, made.get(), {}, made});
  upFld.set(tgtObj, rows);
}

}  // namespace ZVTools
