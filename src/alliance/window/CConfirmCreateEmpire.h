// What the window of the alliances buys once the player agrees to the price. The server charges
// gems itself.
#pragma once

#include "ui/dialogs/GemPromptBox.h"

struct EmpireAndRankUI_CConfirmCreateEmpire : GemPromptBox_IConfirmUseDiamond {
  int mCost = 0;
  std::string mCreateEmpireName, mCreateEmpireDescription;
  std::string mCreateEmpireSelectedBanner;  // its picture
  int mCurrRequirement = 0;                 // one of the seven choices

  EmpireAndRankUI_CConfirmCreateEmpire(int cost, std::string name, std::string description,
                                       std::string banner, int requirement)
      : mCost(cost),
        mCreateEmpireName(std::move(name)),
        mCreateEmpireDescription(std::move(description)),
        mCreateEmpireSelectedBanner(std::move(banner)),
        mCurrRequirement(requirement) {}
  void Confirm() override;
  int payDiamondCount() const override { return mCost; }
  void Create(const Action& created = nullptr) const;
  static int BannerId(const std::string& banner);  // of its picture, "ES" and the number
  DESCRIBED(EmpireAndRankUI_CConfirmCreateEmpire)
};

// More challenges for the alliance.
struct EmpireAndRankUI_CConfirmDonate : GemPromptBox_IConfirmUseDiamond {
  int mOutgoCount = 0;
  int mDonated = 0;  // by the alliance: each time raises the price

  explicit EmpireAndRankUI_CConfirmDonate(int price = 0, int donated = 0)
      : mOutgoCount(price), mDonated(donated) {}
  void Confirm() override;
  int payDiamondCount() const override { return mOutgoCount; }
  DESCRIBED(EmpireAndRankUI_CConfirmDonate)
};

// The next level, for stars.
struct EmpireAndRankUI_CConfirmLevelUp : GemPromptBox_IConfirmUseDiamond {
  void Confirm() override;
  int payDiamondCount() const override;
  DESCRIBED(EmpireAndRankUI_CConfirmLevelUp)
};

// The next level, for a resource.
struct EmpireAndRankUI_CConfirmLevelUpByRes : GemPromptBox_IConfirmUseDiamond {
  Resource m_res;
  int m_price;

  EmpireAndRankUI_CConfirmLevelUpByRes(Resource res, int price) : m_res(res), m_price(price) {}
  void Confirm() override;
  int payDiamondCount() const override { return m_price; }
  DESCRIBED(EmpireAndRankUI_CConfirmLevelUpByRes)
};
