#include "core/QELUtility.h"

MapPos QELUtility::WorldPosToMapPos(Vec3 /*pos*/, ObjectType /*ot*/) { NOT_BUILT(); }

Vec3 QELUtility::MapPosToWorldPos(const MapPos& /*cell*/, ObjectType /*ot*/) { NOT_BUILT(); }

int QELUtility::TwoDimenToOneDimen(const MapPos& /*cell*/, ObjectType /*ot*/) { NOT_BUILT(); }

MapPos QELUtility::OneDimenToTwoDimen(int /*pos*/, ObjectType /*ot*/) { NOT_BUILT(); }

int QELUtility::WorldPosToOneDimen(Vec3 /*pos*/, ObjectType /*ty*/) { NOT_BUILT(); }

Vec3 QELUtility::OneDimenToWorldPos(int /*lefttop*/, ObjectType /*ty*/) { NOT_BUILT(); }

MapPos QELUtility::ConvertMicroToMacro(const MapPos& /*cell*/) { NOT_BUILT(); }

std::vector<MapPos> QELUtility::ConvertMacroToMicro(const MapPos& /*cell*/) { NOT_BUILT(); }

std::vector<MapPos> QELUtility::ConvertMacroCenterToMicro(const MapPos& /*cell*/) { NOT_BUILT(); }

Vec3 QELUtility::LeftTopToBuildingPos(const MapPos& /*leftTop*/, int /*width*/, int /*height*/) {
  NOT_BUILT();
}

Vec3 QELUtility::LeftTopToBuildingPos(const MapRect& /*rect*/) { NOT_BUILT(); }

Vec3 QELUtility::DeltaMapPosToWorldPos(const MapPos& /*delta*/) { NOT_BUILT(); }

float QELUtility::Distance(Vec3 /*a*/, Vec3 /*b*/) { NOT_BUILT(); }

int QELUtility::Distance(const MapPos& /*a*/, const MapPos& /*b*/) { NOT_BUILT(); }

bool QELUtility::InAttackRange(Vec3 /*a*/, Vec3 /*b*/, float /*range*/) { NOT_BUILT(); }

bool QELUtility::InAttackRange(Vec3 /*a*/, Vec3 /*b*/, float /*range*/, float /*forbidRange*/) {
  NOT_BUILT();
}

Vec3 QELUtility::GetNearestPos(Vec3 /*start*/, Vec3 /*end*/, float /*minDs*/) { NOT_BUILT(); }

std::vector<MapPos> QELUtility::Bresenham_SuperCover(const MapPos& /*start*/,
                                                     const MapPos& /*end*/) {
  NOT_BUILT();
}
