#include "social/chat/LocalHelpRef.h"

DESCRIBE(HelpCountRef) { FIELDS(mid, cnt); }

DESCRIBE(LocalHelpRef) { FIELDS(msgs); }

std::shared_ptr<HelpCountRef> LocalHelpRef::GetRef(const std::string& /*id*/) const { NOT_BUILT(); }

void LocalHelpRef::AddId(const std::string& /*id*/) { NOT_BUILT(); }

void LocalHelpRef::RemoveId(const std::string& /*id*/) { NOT_BUILT(); }
