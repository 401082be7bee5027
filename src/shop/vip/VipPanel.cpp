/*
 * Shows what each VIP level brings as one page per level on a strip that slides sideways, under a
 * bar that measures the player's spending against the price of the next level. onStart fills the
 * bar and puts up the first page; the two arrow handlers go through Slide, which brings in the
 * neighbour page and moves the strip. mCurrentPageIndex is both the VIP level and the key into
 * mPrevilegePage, where finished pages are kept for another visit. MakePage fills a page from the
 * rows that privilegesOf reads out of the predefined data.
 */
#include "shop/vip/VipPanel.h"

#include "engine/object/Node.h"
#include "engine/widgets/CheckBox.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Tween.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "shop/vip/VipData.h"
#include "shop/vip/VipPackIntroPanel.h"
#include "shop/vip/VipPackPredefineData.h"
#include "shop/vip/VipPrevilegePredefineData.h"

using Conf::LangMappingKeys;

DESCRIBE(VipPanel, QuvUIBase) {
  PARTS(leftArrow, rightArrow, moveObject, movePanel, label_title, btn_recharge, exp_foreground,
        label_nextIntro, label_vipIcon, pfbPage, pageRoot, pfbPrevilege, vipPackIntroPanel);
  HANDLERS(OnPopPackInformation, OnPackClose, OnRightArrowClick, OnLeftArrowClick, OnClickRecharge,
           OnClickFreeGet, OnCloseClick);
}

namespace {

std::string spaces(int count) { return std::string(count, ' '); }

std::string withNumber(const std::string& words, int number) {
  return text::replace(words, "[x]", std::to_string(number));
}

// The texts of all privileges have one numbering.
std::string privilegeText(int number, int count) {
  // The number is built into the key: 3 reads VIP_LIST_3, and its second text, where there is one,
  // would be VIP_LIST_3_ADD.
  const std::string key = fmt::format("VIP_LIST_{}", number);
  std::string words = LangMappingKeys::GetString(key);
  // Numbers 1, 2 and 10 show their count, in red. The counts of the other privileges do not reach
  // the screen.
  if (number <= 2) words += fmt::format("  [FF0000]({})", count);
  if (number == 10) words += fmt::format("    [FF0000]  ({})", count);
  if (number == 5 || number == 8 || number == 10 || number == 11) {
    const std::string more = LangMappingKeys::GetString(key + "_ADD");
    words += "\n" + spaces(number == 10 ? 9 : 8) + "[00FF00]" + more;
  }
  return words;
}

std::string dailyText(const VipPrevilegeDailyData& daily) {
  std::string words = LangMappingKeys::VIP_LIST_22();
  const auto add = [&](const std::string& resource, int amount) {
    words += "\n" + spaces(7) + resource + ":" + std::to_string(amount);
  };
  add(LangMappingKeys::RT_GOLD(), daily.goldPlus);
  add(LangMappingKeys::RT_FOOD(), daily.foodPlus);
  add(LangMappingKeys::RT_DIAMOND(), daily.gemPlus);
  for (const VipPrevilegePackage& package : daily.list_package) {
    // The enum starts at 0 and the keys at 1, so Pack_horn, which is 2, reads VIP_LIST_PAK_3.
    const std::string key = fmt::format("VIP_LIST_PAK_{}", int(package.packType) + 1);
    words += "\n" + spaces(6) + LangMappingKeys::GetString(key);
  }
  return words;
}

// What a level brings, the gifts of each day last.
std::vector<std::string> privilegesOf(int level) {
  // A page without data gets an empty list, not an error: MakePage then shows it with its captions
  // and no rows.
  const VipPrevilegePredefineData* const data = QELUtility::GetVipPreData();
  if (!data) return {};
  const auto page =
      std::ranges::find(data->Vip, level, [](const auto& one) { return one->VipLevel; });
  if (page == data->Vip.end()) return {};
  std::vector<std::string> lines;
  // first is the text number of the list's kind 0, and kinds is how many values its enum has.
  // VipHero is kind 1 in a list that begins at 6, so it takes text 7. A kind out of range adds an
  // empty row, because a number past the end would show a text of the next list.
  const auto add = [&](const auto& entries, int first, int kinds) {
    for (const auto& entry : entries) {
      const int kind = static_cast<int>(entry.type);
      const bool known = kind >= 0 && kind < kinds;
      lines.push_back(known ? privilegeText(first + kind, entry.count) : "");
    }
  };
  // The four ranges join without a gap: 1 to 5, 6 to 11, 12 to 19, 20 to 21, and dailyText goes on
  // with 22. A new enum value needs a larger count here and moves the start of each later range,
  // along with its texts.
  add((*page)->list_structure, 1, 5);
  add((*page)->list_special, 6, 6);
  add((*page)->list_gain, 12, 8);
  add((*page)->list_display, 20, 2);
  lines.push_back(dailyText((*page)->daily));
  return lines;
}

void say(const Node& page, const char* place, const std::string& words) {
  if (Label* const label = page.find<Label>(place)) label->text(words);
}

// The y scale takes the height itself, so the picture is sized by its scale. Width and depth stay
// as they are.
void stretch(Node* picture, float height) {
  if (picture) picture->localScale({picture->localScale().x, height, picture->localScale().z});
}

}  // namespace

void VipPanel::onStart() {
  const std::shared_ptr<VipData>& vip = player().vip;
  ShowLevel(VipData::PlayerLevel(), vip ? vip->cost : 0);
  Page(mCurrentPageIndex)->localPosition({0, cPageY, cPageZ});
  ShowArrows(true);
}

// Below the top level the bar is the paid share of the next price: 500 of 1000 gives 0.5 * 255 + 1
// = 128.5, and the tip names the missing 500. The added 1 leaves a sliver at cost 0. At cMaxLevel
// no price is asked for, the bar is full and the text says that the top is reached.
void VipPanel::ShowLevel(int level, int cost) {
  constexpr float barWidth = 255;
  label_title->text(fmt::format("VIP [Lv{}]", level));
  label_vipIcon->text(std::to_string(level));
  btn_recharge->checked(true);
  float filled = barWidth;
  std::string next = LangMappingKeys::GetStringEx("你已到达vip最高等级");
  if (level < cMaxLevel) {
    const int price = QELUtility::Price4VipLevel(level + 1);
    // Both numbers become floats before the division; as integers a part payment would give 0.
    filled = static_cast<float>(cost) / static_cast<float>(price) * barWidth + 1;
    next = withNumber(LangMappingKeys::VIP_RECHARGE_TIP(), price - cost);
    next = text::replace(next, "[o]", std::to_string(level + 1));
  }
  const Vec3 scale = exp_foreground->localScale();
  exp_foreground->localScale({filled, scale.y, scale.z});
  label_nextIntro->text(next);
}

// Hiding the left arrow on page 1 and the right one on page 11 is what keeps Slide inside the
// levels, since Slide itself checks no range.
void VipPanel::ShowArrows(bool shown) {
  leftArrow->active(shown && mCurrentPageIndex > 1);
  rightArrow->active(shown && mCurrentPageIndex < cMaxLevel);
}

Node* VipPanel::Page(int level) {
  // The lookup adds an empty entry for a new level, and the reference then fills it. MakePage must
  // not touch mPrevilegePage while this reference is held.
  Ref<Node>& page = mPrevilegePage[level];
  if (!page) page = MakePage(level);
  // A page made earlier was switched off when the strip left it.
  page->active(true);
  return page.get();
}

Node* VipPanel::MakePage(int level) {
  Node* const page = Node::instantiate(pfbPage.get(), pageRoot.get());
  page->name = "PrevilegePanel";
  page->active(true);
  say(*page, "1-tip/nextTip", withNumber(LangMappingKeys::VIP_LEVEL_PREVILEGE(), level));
  say(*page, "2-pack/5-VipPack/label", withNumber(LangMappingKeys::VIP_PACK_LABEL(), level));
  if (Node* const pack = page->find("2-pack/2-PackBtn")) {
    // The caption in the prefab holds the [x] mark itself. Each page is a fresh copy, so the mark
    // is still there to be replaced.
    const Label* const caption = pack->find<Label>("lblPackIcon");
    if (caption) say(*pack, "lblPackIcon", withNumber(caption->text(), level));
    // The button carries no level. The handler takes it from mCurrentPageIndex, which is the page
    // in view.
    pack->getOrAdd<Button>()->click = {this, "OnPopPackInformation"};
  }
  const std::vector<std::string> lines = privilegesOf(level);
  float y = PREVILEGE_LIST_SY;
  for (std::size_t i = 0; i < lines.size(); ++i) {
    Node* const line = Node::instantiate(pfbPrevilege.get(), page->find("3-previlegeList"));
    line->active(true);
    line->localPosition({PREVILEGE_LIST_SX, y, 0});
    // This number counts the rows on the page from 1 and is not the text number that chose the
    // words.
    const std::string number =
        withNumber(LangMappingKeys::VIP_PREVILEGE(), static_cast<int>(i) + 1);
    say(*line, "label", number + lines[i]);
    // The text has to be set first, because the height comes from the printed label. A label 60
    // high makes a row of 100, and the next row starts at 607 - 100 - 10 = 497.
    const float height = Ref(line->find<Label>("label"))->printedSize().y + PREVILEGE_MIN_PLUS;
    stretch(line->find("background"), height);
    y -= height + PREVILEGE_LIST_GAP;
  }
  // PREVILEGE_LIST_SY - y is what the rows and their gaps have used. With the one row of 100 that
  // is 110, so the background becomes 352 high.
  stretch(page->find("0-Background"), PREVILEGE_HEIGHT_BASE + PREVILEGE_LIST_SY - y);
  return page;
}

// To the page beside the present one.
void VipPanel::Slide(int step) {
  // With both arrows off no second slide can be started from them before this one has finished.
  ShowArrows(false);
  const Ref<Node> left = Page(mCurrentPageIndex);
  mCurrentPageIndex += step;
  // The new page stands one width beside the old one, so level 3 is at x 1800. Taking off the
  // scroll offset puts its top in the usual place: with movePanel at 300 the page goes to -1100,
  // and the two add up to cPageY.
  Page(mCurrentPageIndex)
      ->localPosition({left->localPosition().x + cPageWidth * static_cast<float>(step),
                       cPageY - movePanel->localPosition().y, cPageZ});
  Vec3 place = moveObject->localPosition();
  // The goal is worked out from the index and not from the present place, so rounding does not add
  // up over many slides.
  place.x = -cPageWidth * static_cast<float>(mCurrentPageIndex - 1);
  TweenPosition& slide = TweenPosition::begin(*moveObject, 0.6f, place);
  slide.easeIn = true;
  // The old page stays visible until the strip has arrived. The callback holds its own Ref to it,
  // as mCurrentPageIndex already names the new one.
  slide.finished = {this, [this, left](Tween*) {
                      left->active(false);
                      ShowArrows(true);
                    }};
}

// Opens the pack whose level is that of the page in view. The arrows go off only once a pack is
// found, since OnPackClose is what brings them back.
void VipPanel::OnPopPackInformation() {
  const VipPackPredefineData* const data = QELUtility::GetVipPackPreData();
  if (!data) return;
  for (const auto& pack : data->packs) {
    if (pack->level != mCurrentPageIndex) continue;
    ShowArrows(false);
    return vipPackIntroPanel->open(mCurrentPageIndex, *pack);
  }
}

void VipPanel::OnPackClose() {
  ShowArrows(true);
  vipPackIntroPanel->close();
}

// Sets the box checked again after a click, the state that ShowLevel gave it.
void VipPanel::OnClickRecharge() { btn_recharge->checked(true); }
