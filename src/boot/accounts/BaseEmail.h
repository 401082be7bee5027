// What the account panels share: checks of what the player types, and the form that the account
// servers take. The password itself never leaves the device in it.
#pragma once

#include "engine/object/Component.h"

class Form;

class BaseEmail : public Component {
 public:
  static constexpr const char* EnrollKey = "EnrollEmail";
  static constexpr const char* EPattern =
      R"(^([\w-\.]+)@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.)|(([\w-]+\.)+)))"
      R"(([a-zA-Z]{2,4}|[0-9]{1,3})(\]?)$)";
  static constexpr const char* PhonePattern = "^[1][0-9]{10}";

  virtual void Close() {}

  static bool IsEnroll();  // an address is bound
  static std::string EnrollEmail();

  // Tells the player what is wrong.
  bool CheckEmail(const std::string& email, const std::string& password,
                  const std::string& password2);
  bool IsValidEmail(const std::string& text) const;  // or mobile number
  std::shared_ptr<Form> GetBaseForm(const std::string& email, const std::string& password) const;
  static std::string getMd5Hash(const std::string& text);
  // Logins go out encrypted, or not beyond this machine.
  static bool IsSafe(const std::string& address);
  static void Tip(const std::string& text);
  static void Tip(const std::string& text, Color color);
  DESCRIBED(BaseEmail)
};
