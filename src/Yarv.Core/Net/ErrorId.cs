/*
 * Names the errors for which ErrorHandler has a message; a value without a case there would open
 * an empty dialog.
 */
namespace Yarv;

public enum ErrorId
{
    APPLICATION_EXCEPTION = 1,
    ASSETBUNDLE_NOT_FOUND = 11,
}
