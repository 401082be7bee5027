/*
 * Describes BaseEmail as a Component with no parts or handlers of its own; CustomLoginView and
 * EMailManager build on it. Its methods consist of NOT_BUILT() alone.
 */
#include "boot/BaseEmail.h"

DESCRIBE(BaseEmail, Component) {}

bool BaseEmail::IsEnroll() { NOT_BUILT(); }

std::string BaseEmail::EnrollEmail() { NOT_BUILT(); }

bool BaseEmail::CheckEmail(const std::string& /*email*/, const std::string& /*password*/,
                           const std::string& /*password2*/) {
  NOT_BUILT();
}

bool BaseEmail::IsValidEmail(const std::string& /*text*/) const { NOT_BUILT(); }

std::shared_ptr<Form> BaseEmail::GetBaseForm(const std::string& /*email*/,
                                             const std::string& /*password*/) const {
  NOT_BUILT();
}

std::string BaseEmail::getMd5Hash(const std::string& /*text*/) { NOT_BUILT(); }
