/*
 * Describes three kinds of QELObjectUI that share nothing here beyond that base. Each Init begins
 * with an offset and they differ in what follows: a name and a level for BriefInfo, a name for
 * HeroName, nothing more for TargetArrow.
 */
#include "ui/BriefInfo.h"

DESCRIBE(BriefInfo, QELObjectUI) {}

void BriefInfo::Init(float /*yOffset*/, const std::string& /*name*/, int /*level*/) { NOT_BUILT(); }

void BriefInfo::SetInfoDesc(const std::string& /*desc*/) { NOT_BUILT(); }

void BriefInfo::UpdateWorldPos() { NOT_BUILT(); }

void BriefInfo::Clear() { NOT_BUILT(); }

DESCRIBE(TargetArrow, QELObjectUI) {}

void TargetArrow::Init(float /*yOffset*/) { NOT_BUILT(); }

DESCRIBE(HeroName, QELObjectUI) {}

void HeroName::Init(float /*yOffset*/, const std::string& /*name*/) { NOT_BUILT(); }

void HeroName::UpdateWorldPos() { NOT_BUILT(); }

void HeroName::Clear() { NOT_BUILT(); }
