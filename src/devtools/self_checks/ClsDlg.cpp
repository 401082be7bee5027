#include "devtools/self_checks/ClsDlg.h"

namespace SkrelFramework {

DESCRIBE(AA) { STATICS(inst); }

void AA::Go() { NOT_BUILT(); }

void AA::Say() { NOT_BUILT(); }

DESCRIBE(BB, AA) {}

void BB::Go() { NOT_BUILT(); }

void BB::Say() { NOT_BUILT(); }

DESCRIBE(CC, BB) {}

void CC::Say() { NOT_BUILT(); }

DESCRIBE(ClsDlg) {}

void ClsDlg::SayHello() { NOT_BUILT(); }

void ClsDlg::SayHello(int /*num*/) { NOT_BUILT(); }

void ClsDlg::TestJson() { NOT_BUILT(); }

void ClsDlg::SayHello(const std::string& /*msg*/) { NOT_BUILT(); }

}  // namespace SkrelFramework
