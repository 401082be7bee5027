#include "config/shop/VipConfManager.h"

namespace Conf {

DESCRIBE(VipConfManager, Conf::AConf) { FIELDS(cnf_vips, cnf_irons, cnf_periods, cnf_heroes); }

void VipConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<VipConf> VipConfManager::GetVipByCost(int /*cost*/) { NOT_BUILT(); }

int VipConfManager::GetVipLevel(int /*cost*/) { NOT_BUILT(); }

std::shared_ptr<PrivilegeConf> VipConfManager::GetPrivilegeByCost(int /*cost*/,
                                                                  PrivilegeType /*type*/) {
  NOT_BUILT();
}

std::shared_ptr<VipConf> VipConfManager::GetVip(int /*lv*/) { NOT_BUILT(); }

std::shared_ptr<VipConf> VipConfManager::GetNextVipByLevel(int /*lv*/) { NOT_BUILT(); }

std::shared_ptr<VipConf> VipConfManager::GetNextVipByCost(int /*cost*/) { NOT_BUILT(); }

std::shared_ptr<VipConf> VipConfManager::MaxVip() { NOT_BUILT(); }

int VipConfManager::GetIronNum(int /*lv*/) { NOT_BUILT(); }

std::shared_ptr<VipHeroConf> VipConfManager::GetHeroConfig(int /*lv*/) { NOT_BUILT(); }

std::shared_ptr<PeriodConf> VipConfManager::GetPeriodConfig(int /*lv*/) { NOT_BUILT(); }

}  // namespace Conf
