/*
 * Decides whether ChatNotifyApiParam.Text is read as words or as a number.
 */
namespace Yarv.Proto.Game2room;

[ModelEnum]
public enum CommandType
{
    Message = 0,
    Stamp = 1,
    Emotion = 2,
}
