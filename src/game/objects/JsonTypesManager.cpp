/*
 * Teaches the record mapper types that it cannot fill by their declared class alone. For scene
 * objects and pet skills a field in the data selects the real class, and the mapper then fills an
 * object of that class. Bindable properties are read from and written as the plain value inside
 * them. InitCustomParsers has to run before such data is read. Input that names no usable kind
 * gives an empty value or falls back to the declared type.
 */
#include "game/objects/JsonTypesManager.h"

#include "config/core/ISerialConf.h"
#include "core/json/JsonDataReflector.h"
#include "core/patterns/ZVBindableProperty.h"
#include "game/buildings/BuildingKinds.h"
#include "game/objects/AvatarData.h"
#include "game/objects/QELObjectID.h"
#include "pets/skills/PetSkillConf.h"

using namespace ZVFramework;

namespace VqJson {

DESCRIBE(JsonTypesManager) {}

namespace {

// The record class of a scene object, by what it is. Only layouts know a dragon as a unit.
const Type& recordOf(int objectId) {
  // Both ranges include their ends and rely on the order of the ids in the enum: an id added
  // between two ends counts as a unit.
  const bool unit = (objectId >= AID_Footman && objectId <= AID_Flamen) ||
                    (objectId >= AID_DigGhost && objectId <= lastTroop);
  return unit ? typeOf<AvatarData>() : BuildingKind::of(objectId).record();
}

template <class Property>
Value make(Property property) {
  const auto made = std::make_shared<Property>(std::move(property));
  // The instance points at the property and also holds its shared pointer, which keeps it alive
  // after this function returns.
  return Value::Instance{&typeOf<Property>(), made.get(), {}, made};
}

template <class Property>
const Property* as(const Value::Instance& instance) {
  // Types are compared by the address of their description, so just an exact match passes. The
  // cast from an untyped pointer depends on that.
  const bool same = instance.type == &typeOf<Property>();
  return same ? static_cast<const Property*>(instance.pointer) : nullptr;
}

}  // namespace

void JsonTypesManager::InitCustomParsers() {
  JsonDataReflector& mapper = *JsonDataReflector::Instance();
  const Owner always = Owner::always();
  // Registered for reading alone, while the properties below also get a writer.
  mapper.RegisterCustomParser(typeOf<ObjectData>(), {always, DeserializeObjectData});
  for (const Type* property : {&typeOf<ZVBoolProperty>(), &typeOf<ZVByteProperty>(),
                               &typeOf<ZVIntProperty>(), &typeOf<ZVStringProperty>()}) {
    mapper.RegisterCustomParser(*property, {always, DeserializeBindableProperty},
                                {always, SerializeBindableProperty});
  }
  mapper.RegisterCustomParser(typeOf<Conf::PetSkillConf>(), {always, DeserializePetSkillData});
}

Value JsonTypesManager::DeserializeObjectData(const Type& /*type*/, const JsonValue& value) {
  const JsonValue* const kind = value.map() ? value.map()->find("build_type") : nullptr;
  // Data that is no map, or a map without "build_type", gives an empty value.
  if (!kind) return {};
  const Type& record = recordOf(JsonDataReflector::ToInt(*kind));
  return JsonDataReflector::Instance()->getObjectFromJsonData(record, value);
}

// What cannot be read gives false, 0 or the text as it is.
Value JsonTypesManager::DeserializeBindableProperty(const Type& type, const JsonValue& value) {
  if (value.isNone()) return {};
  const std::string text = value.text();
  int whole = 0;
  if (&type == &typeOf<ZVBoolProperty>())
    return make(ZVBoolProperty(text::equalsIgnoringCase(text::trim(text), "true")));
  if (&type == &typeOf<ZVStringProperty>()) return make(ZVStringProperty(text));
  // Whatever a failed parse may have left in the number is dropped.
  if (!text::parse(text, whole)) whole = 0;
  if (&type == &typeOf<ZVIntProperty>()) return make(ZVIntProperty(whole));
  if (&type == &typeOf<ZVByteProperty>())
    return make(ZVByteProperty(static_cast<unsigned char>(whole >= 0 && whole < 256 ? whole : 0)));
  return {};
}

JsonValue JsonTypesManager::SerializeBindableProperty(const Value& value) {
  const Value::Instance* const property = value.instance();
  if (!property) return {};
  if (const auto* truth = as<ZVBoolProperty>(*property)) return truth->Value();
  if (const auto* byte = as<ZVByteProperty>(*property)) return static_cast<int>(byte->Value());
  if (const auto* whole = as<ZVIntProperty>(*property)) return whole->Value();
  if (const auto* text = as<ZVStringProperty>(*property)) return text->Value();
  // A value of another type is written as an empty one.
  return {};
}

Value JsonTypesManager::DeserializePetSkillData(const Type& type, const JsonValue& value) {
  const JsonMap* const map = value.map();
  if (!map) return {};
  JsonDataReflector& mapper = *JsonDataReflector::Instance();
  const Type* const named = SerialConfType(type, *map);
  // This parser is registered for PetSkillConf, so asking the mapper for the same type again would
  // lead back here. That case is filled directly below, as is data without a usable "skill_type".
  if (named && named != &type) return mapper.getObjectFromJsonData(*named, value);
  const std::shared_ptr<void> made = type.make();
  const Value::Instance skill{&type, made.get(), {}, made};
  mapper.CopySameFieldsFromHastable(skill, *map);
  return skill;
}

const Type* JsonTypesManager::SerialConfType(const Type& type, const JsonMap& map) {
  const JsonValue* const name = map.find("skill_type");
  if (!name || !type.is(typeOf<Conf::ISerialConf>())) return nullptr;
  const Type* const named = Type::find(name->text());
  // The result stands in for the requested type, so a class that exists but is not of that type
  // counts as not found.
  return named && named->is(type) ? named : nullptr;
}

}  // namespace VqJson
