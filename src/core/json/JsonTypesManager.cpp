/*
 * Teaches JsonDataReflector to read values whose class depends on the data, and to read and write
 * bindable properties. InitCustomParsers hands the parsers to the reflector, which must happen
 * before such values are mapped. The parsers for scene objects and pet skills choose a concrete
 * class from a key in the map and pass the same map back to the reflector under that class.
 * Properties are built here from the value's text and turned back into plain values for writing.
 */
#include "core/json/JsonTypesManager.h"

#include "alliance/guild/GuildCastleData.h"
#include "base/buildings/QELVipShip.h"
#include "base/training/Laboratory.h"
#include "base/training/MilitaryCamp.h"
#include "battle/defences/GuardianEagleData.h"
#include "battle/defences/HellTowerData.h"
#include "battle/defences/SlimeTowerData.h"
#include "battle/defences/TrapTimeData.h"
#include "battle/hero_posts/DefensePostData.h"
#include "battle/hero_posts/RallyPointData.h"
#include "config/core/ISerialConf.h"
#include "core/json/JsonDataReflector.h"
#include "core/patterns/ZVBindableProperty.h"
#include "game/buildings/BarracksData.h"
#include "game/buildings/HutData.h"
#include "game/buildings/ResourceCollectorData.h"
#include "game/objects/AvatarData.h"
#include "game/objects/QELObjectID.h"
#include "pets/skills/PetSkillConf.h"
#include "pets/towers_and_posts/PetTowerData.h"

using namespace ZVFramework;

namespace VqJson {

DESCRIBE(JsonTypesManager) {}

namespace {

// Object ids from first to last, both included, that share one record class. A single kind has the
// same id at both ends.
struct KindsOfObject {
  QELObjectID first, last;
  const Type& record;
};

// The record class of a scene object, by what it is.
const Type& recordOf(int objectId) {
  static const KindsOfObject all[] = {
      {BID_Hut, BID_Hut, typeOf<HutData>()},
      {BID_GoldMine, BID_Farm, typeOf<ResourceCollectorData>()},
      {BID_Barracks, BID_Barracks, typeOf<BarracksData>()},
      {BID_MilitaryCamp, BID_MilitaryCamp, typeOf<MilitaryCampData>()},
      {BID_Laboratory, BID_Laboratory, typeOf<LaboratoryData>()},
      {BID_EmpireCastle, BID_EmpireCastle, typeOf<GuildCastleData>()},
      {BID_AlchemyFactory, BID_AlchemyFactory, typeOf<AlchemyData>()},
      {BID_VipShip, BID_VipShip, typeOf<ShipData>()},
      {BID_DarkOilFactory, BID_DarkOilFactory, typeOf<BarracksData>()},
      {BID_HellTower, BID_HellTower, typeOf<HellTowerData>()},
      {BID_GuardianEagle, BID_GuardianEagle, typeOf<GuardianEagleData>()},
      {BID_SlimeTower, BID_SlimeTower, typeOf<SlimeTowerData>()},
      {BID_PetTower, BID_PetTower, typeOf<QelPet::PetTowerData>()},
      {BID_PetTower2, BID_PetTower2, typeOf<QelPet::PetTowerData>()},
      {BID_DefensePost, BID_DefensePost, typeOf<DefensePostData>()},
      {BID_RallyPoint, BID_RallyPoint, typeOf<RallyPointData>()},
      {AID_Footman, AID_Flamen, typeOf<AvatarData>()},
      {AID_DigGhost, AID_HellKnight, typeOf<AvatarData>()},
      {TID_Trapper_Time, TID_PowerSpring_Time, typeOf<TrapTimeData>()},
  };
  // The first row that fits wins, so a wide range put above a narrower one would hide it. An id
  // equal to BID_Farm still gives ResourceCollectorData, since the upper end counts.
  const auto found = std::ranges::find_if(all, [&](const KindsOfObject& kinds) {
    return objectId >= kinds.first && objectId <= kinds.last;
  });
  // An id outside all rows is read as plain BuildingData, so a new kind with fields of its own
  // needs a row above.
  return found == std::end(all) ? typeOf<BuildingData>() : found->record;
}

// Wraps a property as an instance value. The shared pointer goes in beside the raw one, since the
// property must outlive this function.
template <class Property>
Value make(Property property) {
  const auto made = std::make_shared<Property>(std::move(property));
  return Value::Instance{&typeOf<Property>(), made.get(), {}, made};
}

// Compares the addresses of the type descriptions, so just the exact class matches. Anything else
// gives null, which lets SerializeBindableProperty try one class after another.
template <class Property>
const Property* as(const Value::Instance& instance) {
  const bool same = instance.type == &typeOf<Property>();
  return same ? static_cast<const Property*>(instance.pointer) : nullptr;
}

}  // namespace

void JsonTypesManager::InitCustomParsers() {
  JsonDataReflector& mapper = *JsonDataReflector::Instance();
  const Owner always = Owner::always();
  mapper.RegisterCustomParser(typeOf<ObjectData>(), {always, DeserializeObjectData});
  // One pair of functions serves all four classes: reading tells them apart by the type it is
  // given, writing by the type of the instance.
  for (const Type* property : {&typeOf<ZVBoolProperty>(), &typeOf<ZVByteProperty>(),
                               &typeOf<ZVIntProperty>(), &typeOf<ZVStringProperty>()}) {
    mapper.RegisterCustomParser(*property, {always, DeserializeBindableProperty},
                                {always, SerializeBindableProperty});
  }
  mapper.RegisterCustomParser(typeOf<Conf::PetSkillConf>(), {always, DeserializePetSkillData});
}

// Gives none for a value that is no map or has no "build_type". Otherwise the whole map goes back
// to the reflector under the class from recordOf, which is never ObjectData, the type this parser
// is registered for.
Value JsonTypesManager::DeserializeObjectData(const Type& /*type*/, const JsonValue& value) {
  const JsonValue* const kind = value.map() ? value.map()->find("build_type") : nullptr;
  if (!kind) return {};
  const Type& record = recordOf(JsonDataReflector::ToInt(*kind));
  return JsonDataReflector::Instance()->getObjectFromJsonData(record, value);
}

// What cannot be read gives false, 0 or the text as it is.
Value JsonTypesManager::DeserializeBindableProperty(const Type& type, const JsonValue& value) {
  if (value.isNone()) return {};
  const std::string text = value.text();
  int whole = 0;
  // Just the word "true" counts, in any case and with blanks around it: " True " gives true, while
  // "1" gives false.
  if (&type == &typeOf<ZVBoolProperty>())
    return make(ZVBoolProperty(text::equalsIgnoringCase(text::trim(text), "true")));
  if (&type == &typeOf<ZVStringProperty>()) return make(ZVStringProperty(text));
  // Set again after a failed parse, so that the result does not rest on what the parse left in it.
  if (!text::parse(text, whole)) whole = 0;
  if (&type == &typeOf<ZVIntProperty>()) return make(ZVIntProperty(whole));
  // A number outside 0 to 255 becomes 0 instead of wrapping: 300 gives 0, where the bare cast
  // would give 44.
  if (&type == &typeOf<ZVByteProperty>())
    return make(ZVByteProperty(static_cast<unsigned char>(whole >= 0 && whole < 256 ? whole : 0)));
  return {};
}

// Gives the bare content of the property, without a map around it, which is the form
// DeserializeBindableProperty reads. None for anything that is not one of the four classes.
JsonValue JsonTypesManager::SerializeBindableProperty(const Value& value) {
  const Value::Instance* const property = value.instance();
  if (!property) return {};
  if (const auto* truth = as<ZVBoolProperty>(*property)) return truth->Value();
  // Widened to int so that it is written as a number.
  if (const auto* byte = as<ZVByteProperty>(*property)) return static_cast<int>(byte->Value());
  if (const auto* whole = as<ZVIntProperty>(*property)) return whole->Value();
  if (const auto* text = as<ZVStringProperty>(*property)) return text->Value();
  return {};
}

Value JsonTypesManager::DeserializePetSkillData(const Type& type, const JsonValue& value) {
  const JsonMap* const map = value.map();
  if (!map) return {};
  JsonDataReflector& mapper = *JsonDataReflector::Instance();
  const Type* const named = SerialConfType(type, *map);
  // A more special class goes back to the reflector. The registered type itself is filled below,
  // because asking the reflector for it would lead back to this parser.
  if (named && named != &type) return mapper.getObjectFromJsonData(*named, value);
  const std::shared_ptr<void> made = type.make();
  const Value::Instance skill{&type, made.get(), {}, made};
  mapper.CopySameFieldsFromHastable(skill, *map);
  return skill;
}

// The class that "skill_type" names, or null when the key is missing, the type is no ISerialConf,
// or the name is unknown. The last check turns down a known class that is not of the wanted type,
// so the data cannot put an unrelated record where a pet skill is expected.
const Type* JsonTypesManager::SerialConfType(const Type& type, const JsonMap& map) {
  const JsonValue* const name = map.find("skill_type");
  if (!name || !type.is(typeOf<Conf::ISerialConf>())) return nullptr;
  const Type* const named = Type::find(name->text());
  return named && named->is(type) ? named : nullptr;
}

}  // namespace VqJson
