namespace Yarv;

/// <param name="Distance">As one walks.</param>
public sealed record SearchNearFastTravelResult(int FastTravelId, float Distance);
