/*
 * Tells CCM and GCM which side of the transform their tag covers.
 */
namespace Sunderbow.Security.Cryptography;

enum AesManagedTransformMode
{
    Encrypt = 0,
    Decrypt = 1,
}
