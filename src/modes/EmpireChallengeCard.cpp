/*
 * Describes the card of one challenge, with its title, resource icon and count, and the handlers
 * for its clicks and for the arrival of map data. A card is set up through one of two Init
 * overloads, and can be enabled or disabled, with or without a text.
 */
#include "modes/EmpireChallengeCard.h"

DESCRIBE(EmpireChallengeCard, UIDisabled2) {
  // Parts and handlers are listed by member name, so a renamed member must be renamed here too.
  // EnterSingleBattle and CloudFadeInEnd are not among the handlers.
  PARTS(m_Title, m_ResourceIcon, m_ResourceCount);
  HANDLERS(OnChallengeClick, OnNewChallengeClick, OnSweepClick, OnNewSweepClick,
           OnSingleMapDataReceived);
}

std::string EmpireChallengeCard::Init(EmpireAndRankUI* /*root*/,
                                      const std::shared_ptr<LevelSaveData_Challenge>& /*data*/,
                                      int /*index*/, bool /*canChallenge*/) {
  NOT_BUILT();
}

// Differs from the Init above only in the type of data, so a bare nullptr there would be ambiguous
// and needs a typed pointer.
std::string EmpireChallengeCard::Init(EmpireAndRankUI* /*root*/,
                                      const std::shared_ptr<Conf::ChallengeConf>& /*data*/,
                                      int /*index*/, bool /*canChallenge*/) {
  NOT_BUILT();
}

void EmpireChallengeCard::Enable() { NOT_BUILT(); }

void EmpireChallengeCard::Disable() { NOT_BUILT(); }

void EmpireChallengeCard::Disable(const std::string& /*txt*/) { NOT_BUILT(); }

void EmpireChallengeCard::OnChallengeClick() { NOT_BUILT(); }

void EmpireChallengeCard::OnNewChallengeClick() { NOT_BUILT(); }

void EmpireChallengeCard::OnSweepClick() { NOT_BUILT(); }

void EmpireChallengeCard::OnNewSweepClick() { NOT_BUILT(); }

void EmpireChallengeCard::EnterSingleBattle() { NOT_BUILT(); }

void EmpireChallengeCard::OnSingleMapDataReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void EmpireChallengeCard::CloudFadeInEnd() { NOT_BUILT(); }
