#include "l10n/LangConf.h"

namespace Conf {

DESCRIBE(LangConf) {
  FIELDS(id, BR, CN, EN, FR, GE, IT, KR, SP, RU, TR);
  MARK(BR, LOrderAttribute{LANGUAGE_BRAZIL});
  MARK(CN, LOrderAttribute{LANGUAGE_CHINA});
  MARK(EN, LOrderAttribute{LANGUAGE_ENGLISH});
  MARK(FR, LOrderAttribute{LANGUAGE_FRANCE});
  MARK(GE, LOrderAttribute{LANGUAGE_GERMANY});
  MARK(IT, LOrderAttribute{LANGUAGE_ITALY});
  MARK(KR, LOrderAttribute{LANGUAGE_KOREA});
  MARK(SP, LOrderAttribute{LANGUAGE_SPAIN});
  MARK(RU, LOrderAttribute{LANGUAGE_RUSSIA});
  MARK(TR, LOrderAttribute{LANGUAGE_TR});
}

std::string LangConf::Current(ConfigData::Language /*lang*/) const { NOT_BUILT(); }

DESCRIBE(UJsonLang) { FIELDS(cnfs); }

}  // namespace Conf
