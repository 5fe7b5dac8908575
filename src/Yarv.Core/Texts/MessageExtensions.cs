/*
 * Lets a key fetch its own text through the MessageManager singleton, which must exist.
 */
namespace Yarv;

public static class MessageExtensions
{
    public static string GetString(this MessageKey key) => MessageManager.I.Get(key);

    public static string GetString(this MessageKey key, params object[] args) => MessageManager.I.Get(key, args);
}
