/*
 * MasterHit.DistanceType holds these as a plain int, where an unset 0 reads as None.
 */
namespace Yarv.WebAPI.Model;

public enum DistanceType
{
    None = 0,
    Short = 1,
    Long = 2,
}
