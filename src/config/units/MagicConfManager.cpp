#include "config/units/MagicConfManager.h"

#include "config/core/QuvIDAttribute.h"

namespace Conf {

DESCRIBE(MagicConfManager, Conf::AConf) {
  FIELDS(lightingMagic, healMagic, rageMagic, jumpMagic, frozeMagic, earthquakeMagic,
         cnf_client_magic_extras);
  MARK(lightingMagic, QuvIDAttribute{TMID_MagicLighting});
  MARK(healMagic, QuvIDAttribute{TMID_MagicHeal});
  MARK(rageMagic, QuvIDAttribute{TMID_MagicRage});
  MARK(jumpMagic, QuvIDAttribute{TMID_MagicJump});
  MARK(frozeMagic, QuvIDAttribute{TMID_MagicFroze});
  MARK(earthquakeMagic, QuvIDAttribute{TMID_MagicEarthquake});
}

void MagicConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) { NOT_BUILT(); }

void MagicConfManager::Init() { NOT_BUILT(); }

void MagicConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<MagicBaseConf> MagicConfManager::GetData(QELObjectID /*objectID*/) { NOT_BUILT(); }

std::shared_ptr<MagicUpgradeConf> MagicConfManager::GetUpgradeData(QELObjectID /*objectID*/,
                                                                   int /*level*/) {
  NOT_BUILT();
}

int MagicConfManager::GetMaxLevel(QELObjectID /*objectID*/) { NOT_BUILT(); }

const Rows<MagicBaseConf>& MagicConfManager::ExistMagicConfs() { NOT_BUILT(); }

std::shared_ptr<MagicExtraConf> MagicConfManager::GetExtraConf(int /*mid*/) { NOT_BUILT(); }

int MagicConfManager::MagicComparer(const MagicBaseConf& /*a*/, const MagicBaseConf& /*b*/) {
  NOT_BUILT();
}

}  // namespace Conf
