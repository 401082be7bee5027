/*
 * Small helpers for property lines, buttons and item icons. They keep no state of their own and
 * work on the labels, buttons and icons that the caller passes in.
 */
#include "heroes/crafting/Crafting.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "heroes/bag/UIItemRef.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/PrefabAssets.h"

using Conf::LangMappingKeys;

namespace crafting {

static std::string nameOf(EConfig::Attrs attribute) {
  // The order must follow the values of EConfig::Attrs, counted from 0. A value outside the table
  // gives an empty name.
  static constexpr const char* keys[] = {"ITEM_Lbl_HP",    "ITEM_Lbl_Attack", "ITEM_Lbl_Defense",
                                         "ITEM_Lbl_Speed", "ITEM_Lbl_Skill",  "ITEM_Lbl_Exp"};
  const auto i = static_cast<std::size_t>(attribute);
  return i < std::size(keys) ? LangMappingKeys::GetString(keys[i]) : "";
}

static std::string growthOf(float more) {
  if (more == 0) return "";
  const bool grows = more > 0;
  // The label reads [00ff00] as the start of a colour and [-] as its end. The sign is a translated
  // text, so the number itself goes without one.
  return fmt::format("[{}]({}{})[-]", grows ? "00ff00" : "ff0000",
                     LangMappingKeys::GetString(grows ? "ITEM_SignalAdd" : "ITEM_SignalSubtract"),
                     text::shown(std::abs(more)));
}

void showProperties(const std::vector<Ref<Label>>& lines, const std::vector<BenefitConfig>& all,
                    int level, bool growth) {
  for (std::size_t i = 0; i < lines.size(); ++i) {
    // With growth wanted, properties that do not grow are left out.
    const bool shown = i < all.size() && (!growth || all[i].upgradeVal != 0);
    lines[i]->node().active(shown);
    if (!shown) continue;
    // A val of 10 with an upgradeVal of 2 gives 16 at level 3: "+16" without growth, or "16"
    // followed by the growth of 2 in green.
    const float value = all[i].val + all[i].upgradeVal * static_cast<float>(level);
    lines[i]->text(text::format(LangMappingKeys::ITEM_EnhanceInfo(),
                                {(growth ? "" : "+") + text::shown(value), nameOf(all[i].att),
                                 growth ? growthOf(all[i].upgradeVal) : ""}));
  }
}

std::vector<Ref<Label>> hiddenLabels(Node& grid) {
  std::vector<Ref<Label>> lines;
  for (Label* const line : grid.allBelow<Label>(true)) {
    line->node().active(false);
    lines.emplace_back(line);
  }
  return lines;
}

void enable(const Ref<ClickListener>& button, bool on) {
  // With its collider off, the button is no longer touched; a button without one is just greyed.
  if (auto* const touch = button->get<BoxCollider>()) touch->enabled(on);
  for (Image* const plate : button->node().allBelow<Image>(true)) plate->grey = on ? 0 : 1;
}

void destroyAll(std::vector<Ref<UIItemRef>>& icons) {
  // The caller's list is emptied before the first icon goes, so it holds no destroyed icons at any
  // time.
  for (const Ref<UIItemRef>& icon : std::exchange(icons, {})) {
    if (icon) icon->node().destroyNow();
  }
}

void mark(UIItemRef* icon, bool on) {
  if (icon) icon->setHammer(PrefabAssets::Instance()->prefabHammer.get(), on);
}

}  // namespace crafting
