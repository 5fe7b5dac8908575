/*
 * Names the stages of a rush, as carried by RushNotifyApiParam.State.
 */
namespace Yarv.Proto.Game2room;

[ModelEnum]
public enum RushState
{
    Ready = 0,
    Start = 1,
    During = 2,
    End = 3,
}
