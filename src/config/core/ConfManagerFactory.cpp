#include "config/core/ConfManagerFactory.h"

namespace Conf {

DESCRIBE(ClsConf) { FIELDS(clsName, online_key, order, isReleased, lazyLoad); }

DESCRIBE(ConfManagerFactory, DataAsset) { FIELDS(clsCnfs); }

Ref<ConfManagerFactory> ConfManagerFactory::Instance() { NOT_BUILT(); }

std::vector<AConf*> ConfManagerFactory::Managers() const { NOT_BUILT(); }

AConf* ConfManagerFactory::GetInstance(const ClsConf& /*conf*/) const { NOT_BUILT(); }

const ClsConf* ConfManagerFactory::GetClassConf(const std::string& /*clsName*/) const {
  NOT_BUILT();
}

}  // namespace Conf
