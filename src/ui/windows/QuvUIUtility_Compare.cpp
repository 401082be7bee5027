/*
 * Compares the attributes of items and writes the outcome as text with colour marks in square
 * brackets. GetCompPropertyVals collects values and differences, GetCompProperties builds on it
 * and adds finished texts, and CalculateResult formats a single pair on request. GetEquipmentsDesc
 * goes its own way and describes a whole item line by line. A higher value is shown in green and a
 * lower one in red.
 */
#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "config/items/ItemSkillLevelConf.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemConfig.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

static constexpr const char *white = "FFFFFF", *red = "FF0000", *green = "00FF00";

// Zero would get the minus sign, so callers deal with equal values before they ask.
static std::string signText(float difference) {
  return LangMappingKeys::GetString(difference > 0 ? "ITEM_SignalAdd" : "ITEM_SignalSubtract");
}

// For 12.5 with a difference of -3 and one decimal the text is "+12.5[FF0000](", the minus sign
// and "3.0)[-]". The sign comes from the language texts, hence the absolute value.
std::string QuvUIUtility_CompValRef::CalculateResult(float value, float difference, int decimals) {
  const auto shown = [decimals](float number) {
    return decimals > 0 ? fmt::format("{:.{}f}", number, decimals)
                        : text::Argument(number).formatted("");
  };
  // NaN fails every comparison, so without this line it would get past the next test and be shown
  // in red.
  if (std::isnan(difference)) return "";
  if (std::abs(difference) < QuvUIUtility::cTinyFloat) {
    return text::format(nmFmt, {white, shown(value)});
  }
  return text::format(ccFmt, {shown(value), difference > 0 ? green : red, signText(difference),
                              shown(std::abs(difference))});
}

template <class Part>
static float benefitOf(EConfig::Attrs att, const QuvUIUtility::Benefits& benefits, Part part) {
  // The first benefit with the attribute counts; further ones are not added up. A missing
  // attribute gives 0, so against it the whole value appears as the difference.
  for (const auto& benefit : benefits) {
    if (benefit->att == att) return part(*benefit);
  }
  return 0;
}

float QuvUIUtility::GetBenefitVal(EConfig::Attrs att, const Benefits& benefits) {
  return benefitOf(att, benefits, [](const Inv::Item_Benefit& one) { return one.LegacyTVal(); });
}

float QuvUIUtility::GetBenefitExtraVal(EConfig::Attrs att, const Benefits& benefits) {
  return benefitOf(att, benefits, [](const Inv::Item_Benefit& one) { return one.extraVal; });
}

float QuvUIUtility::GetBenefitSmithVal(EConfig::Attrs att, const Benefits& benefits) {
  return benefitOf(att, benefits, [](const Inv::Item_Benefit& one) { return float(one.smVal); });
}

// One entry for each benefit, in the same order; GetCompProperties relies on that. Attributes that
// only the compared item has do not appear. Without a compared item the differences stay 0.
std::vector<QuvUIUtility::CompValRef> QuvUIUtility::GetCompPropertyVals(
    const Benefits& benefits, const std::string& /*color*/, const Benefits* compared) {
  std::vector<CompValRef> values;
  for (const auto& benefit : benefits) {
    CompValRef& value = values.emplace_back();
    value.att = benefit->att;
    value.bsVal = benefit->LegacyTVal();
    value.extraVal = benefit->extraVal;
    if (!compared) continue;
    value.diffBsVal = value.bsVal - GetBenefitVal(value.att, *compared);
    value.diffExVal = value.extraVal - GetBenefitExtraVal(value.att, *compared);
  }
  return values;
}

std::vector<QuvUIUtility::CompValRef> QuvUIUtility::GetCompProperties(const Benefits& benefits,
                                                                      const std::string& color,
                                                                      const Benefits* compared) {
  std::vector<CompValRef> values = GetCompPropertyVals(benefits, color, compared);
  for (std::size_t i = 0; i < values.size(); ++i) {
    CompValRef& value = values[i];
    value.bsVal = benefits[i]->TVal();
    if (compared) value.diffBsVal = value.bsVal - GetBenefitVal(value.att, *compared);
    // The caller's colour is used while the values are alike; a difference replaces the text by
    // one coloured green or red.
    value.result = text::format(CompValRef::nmFmt, {color, value.bsVal});
    if (value.diffBsVal == 0) continue;
    value.result =
        text::format(CompValRef::ccFmt, {value.bsVal, value.diffBsVal > 0 ? green : red,
                                         signText(value.diffBsVal), std::abs(value.diffBsVal)});
  }
  return values;
}

// "(+12)" in green, "(-12)" in red, nothing when they are alike.
static std::string differenceText(float difference, const char* more = green,
                                  const char* less = red) {
  if (difference == 0) return "";
  // The leading mark ends the colour that was open before, so a caller that goes on in its own
  // colour has to open it again.
  return text::format("[-][{0}]({1}{2})[-]",
                      {difference > 0 ? more : less, signText(difference), std::abs(difference)});
}

// Gives one line with its line break, or nothing if the first item has no skill, even when the
// second has one. Level 3 against 1 shows +3 and a green 2.
static std::string skillText(const Inv::Item& one, const Inv::Item* two) {
  const auto levelOf = [](const Inv::Item& item) {
    const auto row =
        Conf::ItemConfManager::Instance()->GetEquipmentSkillConf(item.item_code, item.level);
    return row && row->skill_affected > 0 ? row->skill_level : 0;
  };
  const int level = levelOf(one);
  if (level == 0) return "";
  std::string line =
      text::format("{0}:[{1}]+{2}[-]", {LangMappingKeys::HM_SUB_SKILL(), white, level});
  if (two) line += differenceText(float(level - levelOf(*two)), "00ff00", "ff0000");
  return line + "\n";
}

// The first item must exist; the other may be null.
std::string QuvUIUtility::GetEquipmentsDesc(const ItemPtr& one, const ItemPtr& other, Color color) {
  const auto two = std::dynamic_pointer_cast<Inv::Equipment>(other);  // else there is no comparing
  // Indexed by the number of the attribute, so the order has to follow EConfig::Attrs. Numbers
  // from 7 on, and negative ones, which turn huge in the cast, get an empty name.
  static constexpr std::array<const char*, 7> keys = {
      "ITEM_HP", "ITEM_Attack", "ITEM_Defense", "ITEM_Speed", "ITEM_Skill", "ITEM_Exp", "ITEM_Exp"};
  const std::string open = "[" + color.hex() + "]";
  const Benefits compared = two ? two->Benefits() : Benefits();
  std::string text;
  for (const auto& benefit : one->Benefits()) {
    const auto att = static_cast<std::size_t>(benefit->att);
    const std::string name = att < keys.size() ? LangMappingKeys::GetString(keys[att]) : "";
    text += open + text::format(name, {white, "+", benefit->TVal()});
    if (two) text += differenceText(benefit->TVal() - GetBenefitVal(benefit->att, compared));
    text += "\n" + open;
    // The line with the parts of the value is for the attributes 0 and 1 of items that can be
    // smithed.
    if (att > 1 || !one->CanSmith()) continue;
    const std::string more = LangMappingKeys::GetString("ITEM_PropMore");
    // The built-in pattern steps in when the language has no text: 10, 2 and 1 give "(B:10 E:2
    // S:1)".
    text += text::format(more.empty() ? "(B:{0} E:{1} S:{2})\n" : more,
                         {benefit->bsVal, benefit->upVal, benefit->smVal});
  }
  // The skill line is added just for items whose configuration is an ArtifactConf.
  const bool artifact = std::dynamic_pointer_cast<Conf::ArtifactConf>(one->ItCf()) != nullptr;
  return artifact ? text + skillText(*one, two.get()) : text;
}
