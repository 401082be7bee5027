#include "config/core/AConf.h"

namespace Conf {

DESCRIBE(AConf, ZVTools::IFileDownload) {}

void AConf::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) { NOT_BUILT(); }

void AConf::Init() { NOT_BUILT(); }

void AConf::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

void AConf::OnLoadAssetsComplete() { NOT_BUILT(); }

void AConf::OnFileDownloadFinished(const std::string& /*url*/,
                                   const std::optional<std::string>& /*text*/,
                                   const std::optional<std::string>& /*bts*/,
                                   const Value& /*args*/) {
  NOT_BUILT();
}

void AConf::ReadyInit(const std::string& /*key*/) { NOT_BUILT(); }

void AConf::LoadReserveAssets() { NOT_BUILT(); }

Value AConf::CheckObjectIdKey(const JsonMap& /*row*/, const std::string& /*key*/) { NOT_BUILT(); }

void AConf::SetChannelFolder(const std::string& /*dir*/) { NOT_BUILT(); }

void AConf::LoadAssetsWithKey(Component* /*runner*/, const DlgCheck& /*check*/,
                              const DlgUrl& /*urlOf*/, const std::string& /*key*/) {
  NOT_BUILT();
}

void AConf::CheckLazyLoad() { NOT_BUILT(); }

std::optional<std::string> AConf::GetBytesFromCached(const std::string& /*key*/) { NOT_BUILT(); }

void AConf::SaveBytesToCached(const std::string& /*key*/, const std::string& /*bts*/) {
  NOT_BUILT();
}

void AConf::ClearLocalCachedBts(const std::string& /*key*/) { NOT_BUILT(); }

std::string AConf::FormatFile(const std::string& /*fileName*/) { NOT_BUILT(); }

std::optional<std::string> AConf::LoadLocalAssets(const std::string& /*fileName*/) { NOT_BUILT(); }

void AConf::SaveToLocalAssets(const std::string& /*fileName*/, const std::string& /*bts*/) {
  NOT_BUILT();
}

void AConf::CopyCombatDataToObject(const JsonMap& /*row*/, const VqJson::AnyRecord& /*record*/,
                                   const Type& /*upgradeType*/) {
  NOT_BUILT();
}

void AConf::CopySameProperties(const JsonMap& /*row*/, const VqJson::AnyRecord& /*record*/) {
  NOT_BUILT();
}

const Field* AConf::GetUpgradeField(const VqJson::AnyRecord& /*record*/,
                                    const Type& /*upgradeType*/) {
  NOT_BUILT();
}

Value AConf::ConvertType(const ValueType& /*type*/, const JsonValue& /*value*/) { NOT_BUILT(); }

const Type& AConf::SerialConfType(const Type& /*declared*/, const JsonMap& /*row*/) { NOT_BUILT(); }

const Type& AConf::SerialUpConfType(const Type& /*declaredUp*/,
                                    const VqJson::AnyRecord& /*record*/) {
  NOT_BUILT();
}

Value AConf::CheckStringIntKey(const JsonMap& /*row*/, const ValueType& /*type*/,
                               const std::string& /*key*/) {
  NOT_BUILT();
}

Value AConf::CheckEnumKeyVal(const JsonMap& /*row*/, const ValueType& /*type*/,
                             const std::string& /*key*/) {
  NOT_BUILT();
}

void AConf::MergeRows(const ValueType& /*listType*/, void* /*list*/, const Type& /*recordType*/,
                      const Type& /*upgradeType*/, const JsonList& /*rows*/,
                      const std::vector<std::string>& /*keys*/, const KeyOf& /*keyOf*/) {
  NOT_BUILT();
}

bool AConf::HasKeys(const VqJson::AnyRecord& /*record*/, const std::vector<std::string>& /*keys*/,
                    const std::vector<Value>& /*values*/) {
  NOT_BUILT();
}

DESCRIBE(IParseServerEx) {}

}  // namespace Conf
