/*
 * Tells apart how adding a character ended; Failed is the default.
 */
namespace Yarv;

public enum AddAliveCharaListResult
{
    Failed,
    AlreadyEntried,
    Success,
}
