/*
 * Keeps one recruiting condition as an index into a list of choices and turns it into label text,
 * message text or a number. init selects the kind and the starting choice, and Step moves it
 * within the bounds of Last. Shown gives the bare choice, GetValue wraps it for the message, and
 * IntValue serves the horn gift.
 */
#include "social/chat/RecruitConditionPanel.h"

#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "social/chat/NewRecruitConditionPopUI.h"
#include "ui/texts_and_pictures/UILabelEx.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using Condition = NewRecruitConditionPopUI_ConditionType;

DESCRIBE(RecruitConditionPanel, Component) {
  PARTS(normalLvReq, normalAchievementReq, giftLvReq, giftAchievementReq, LabelCondition, TxtValue);
  HANDLERS(OnClickUp, OnClickDown);
}

// Looks the texts up at the moment of the call, so the lists keep the language that was set when
// init ran.
static std::vector<std::string> textsOf(std::initializer_list<const char*> keys) {
  std::vector<std::string> texts;
  for (const char* const key : keys) texts.push_back(LangMappingKeys::GetString(key));
  return texts;
}

void RecruitConditionPanel::init(Condition kind) {
  static const std::map<Condition, const char*> captions = {
      {Condition::Achievement, "IBI_RecruitAchievement"},
      {Condition::Level, "IBI_RecruitLevel"},
      {Condition::Job, "IBI_RecruitJob"},
      {Condition::PlayerState, "IBI_AskPlayerState"},
      {Condition::GuildState, "IBI_AskGuildState"},
  };
  listPlayerState = textsOf({"IBI_AskState_Active", "IBI_AskState_Relax", "IBI_AskState_Strong"});
  listGuildState = textsOf({"IBI_AskState_Active", "IBI_AskState_Relax", "IBI_AskState_Powerful"});
  currType = kind;
  // The normal lists apply until SetGiftReq replaces them.
  mSelLvReq = normalLvReq;
  mSelAchievementReq = normalAchievementReq;
  const auto caption = captions.find(kind);
  if (caption != captions.end()) LabelCondition->text(LangMappingKeys::GetString(caption->second));
  // Jobs count from 1, the other choices are indexes from 0.
  currKey = kind == Condition::Job ? 1 : 0;
  TxtValue->text(Shown());
}

// currKey and the label stay as they are. That works because the default gift lists begin with the
// same values as the normal ones: index 2 is level 20 in both.
void RecruitConditionPanel::SetGiftReq() {
  mSelLvReq = giftLvReq;
  mSelAchievementReq = giftAchievementReq;
}

int RecruitConditionPanel::Last() const {
  constexpr int praetor = 3;
  switch (currType) {
    case Condition::Achievement:
      return static_cast<int>(mSelAchievementReq.size()) - 1;
    case Condition::Level:
      return static_cast<int>(mSelLvReq.size()) - 1;
    case Condition::Job:
      return praetor;
    default:
      // Serves the alliance states too, so both state lists must have the same length, three at
      // present.
      return static_cast<int>(listPlayerState.size()) - 1;
  }
}

// The at() calls throw for an index outside the list, so currKey must stay between the first
// choice and Last.
std::string RecruitConditionPanel::Shown() const {
  switch (currType) {
    case Condition::Achievement:
      return std::to_string(mSelAchievementReq.at(currKey));
    case Condition::Level:
      return std::to_string(mSelLvReq.at(currKey));
    case Condition::Job:
      return QuvUIUtility::ConvertJob(currKey);
    case Condition::PlayerState:
      return listPlayerState.at(currKey);
    case Condition::GuildState:
      return listGuildState.at(currKey);
    default:
      return "";
  }
}

void RecruitConditionPanel::Step(int by) {
  const int first = currType == Condition::Job ? 1 : 0;
  // Stops at the ends instead of going round: with nine levels Last is 8, so a step up from 8
  // gives 9 and is cut back to 8.
  currKey = num::clamp(currKey + by, first, Last());
  TxtValue->text(Shown());
}

void RecruitConditionPanel::OnClickUp() { Step(1); }

void RecruitConditionPanel::OnClickDown() { Step(-1); }

// The first choice of achievement, level or job means no demand and gives an empty string. States
// have no such choice and are returned as shown.
std::string RecruitConditionPanel::GetValue() const {
  const auto asked = [this](const char* key) {
    return text::format(LangMappingKeys::GetString(key), {Shown()});
  };
  switch (currType) {
    case Condition::Achievement:
      return currKey == 0 ? "" : asked("IET_RECRUIT_INVITE_PART1");
    case Condition::Level:
      return currKey == 0 ? "" : asked("IET_RECRUIT_INVITE_PART2");
    case Condition::Job:
      return currKey == 1 ? "" : asked("IET_RECRUIT_INVITE_PART3");
    default:
      return Shown();
  }
}

// Gives the required value, not the index: level choice 3 is 30. A job is its own number, except
// that 1 becomes 0 for no demand; states give 0 as well.
int RecruitConditionPanel::IntValue() const {
  if (currType == Condition::Achievement) return mSelAchievementReq.at(currKey);
  if (currType == Condition::Level) return mSelLvReq.at(currKey);
  return currType == Condition::Job && currKey > 1 ? currKey : 0;
}
