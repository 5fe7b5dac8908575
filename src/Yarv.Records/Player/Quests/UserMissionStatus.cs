/*
 * States shared by a UserMission and its UserMissionGroup; they start at 1, so an unset 0 matches
 * none.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum UserMissionStatus
{
    Lock = 1,
    During = 2,
    Clear = 3,
    Received = 4,
    Expired = 5,
}
