/*
 * Holds the display rules that the war's screens share, as static helpers without state. Each
 * writes straight into the widgets it is given, so the caller keeps them alive and passes the
 * values anew when they change.
 */
#include "alliance/war/EWarTexts.h"

#include "alliance/war/EWarIntro.h"
#include "alliance/war/UnionWarData.h"
#include "alliance/war_results/EWarResultUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

void EWarTexts::CountDown(Label& label, const char* prefix,
                          const std::shared_ptr<EWarData::CalendarState>& until) {
  if (!until) return;
  auto* const clock = QuvUI::AutoRefreshCoolDown::AddCoolDown(&label);
  clock->SetPreText(Conf::LangMappingKeys::GetString(prefix));
  // The end is a moment on the server's clock, not a span: the calendar's times were shifted when
  // the reply was read.
  clock->SetEndTime(until->time);
}

void EWarTexts::ShowFlag(Image& image, int flag) {
  image.picture(QuvUIUtility::cBannerPrefix + std::to_string(flag));
}

void EWarTexts::ShowTeam(Label& name, Image& flag, const EWarData::UnionData& team) {
  // Names are free text; with markup off, a name that contains tags is shown as it was typed.
  name.markup = false;
  name.text(team.name);
  ShowFlag(flag, team.flag);
}

void EWarTexts::ShowPlayer(Label& label, int index, const std::string& nickname) {
  label.markup = false;
  // An empty place clears the label, so no number stands there without a name.
  label.text(nickname.empty() ? "" : fmt::format("{}. {}", index, nickname));
}

void EWarTexts::ShowResources(const EWarResultUI_UIResRef& labels, int gold, int oil, int iron) {
  labels.txtGold->text(std::to_string(gold));
  labels.txtOil->text(std::to_string(oil));
  labels.txtIron->text(std::to_string(iron));
}

void EWarTexts::ShowStars(const std::vector<Ref<Image>>& stars, int won) {
  // With 3 stars and 2 won, the first two are coloured and the last is grey. More won than there
  // are images colours them all.
  for (int i = 0; i < std::ssize(stars); ++i) stars[i]->grey = i < won ? 0 : 1;
}

void EWarTexts::ShowFirst(const std::vector<Ref<Node>>& marks, int count) {
  // A count of 0 or less hides every mark.
  for (int i = 0; i < std::ssize(marks); ++i) marks[i]->active(i < count);
}

void EWarTexts::OpenIntro(const Node& screen) {
  constexpr float inFront = -100;
  // The rules become a sibling of the screen, so they do not go away with it when it is destroyed.
  EWarIntro::Open(screen.parent(), inFront);
}

}  // namespace EWar
