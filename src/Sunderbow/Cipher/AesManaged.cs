/*
 * Holds the settings for a mode and creates the transforms that carry it out. Mode must be set
 * first, because it decides which tag sizes are legal and resets the one chosen; TagSize may
 * follow, and then CreateEncryptor or CreateDecryptor. Key and nonce go directly to the transform
 * and are not kept here.
 */
using System;
using System.Security.Cryptography;

namespace Sunderbow.Security.Cryptography;

/// <summary>
/// AES in the modes that the platform lacks or restricts: CTR in pieces of any size, and CCM and GCM with short tags.
/// The platform encrypts the single blocks; the modes are built on top.
/// </summary>
sealed class AesManaged : IDisposable
{
    readonly Aes aes = Aes.Create();
    CipherMode mode;
    int tagSize;
    int lengthSize;

    public AesManaged()
    {
        // Without chaining or padding, each block is encrypted independently, as counter blocks
        // require. The full name is needed because CipherMode alone means the enum of this
        // namespace.
        aes.Mode = System.Security.Cryptography.CipherMode.ECB;
        aes.Padding = PaddingMode.None;
    }

    /// <summary>Setting the mode also sets the largest tag and length field of that mode.</summary>
    public CipherMode Mode
    {
        set
        {
            // Assigned first, since both properties below depend on it.
            mode = value;
            tagSize = LegalTagSizesValue.MaxSize;
            lengthSize = LegalLengthSizesValue.MaxSize;
        }
    }

    /// <summary>In bits.</summary>
    public int TagSize
    {
        // A size that is refused leaves the previous one in place.
        set => tagSize = ValidTagSize(value) ? value : throw new CryptographicException("Cryptography_InvalidTagSize");
    }

    /// <summary>In bits.</summary>
    public int BlockSize => aes.BlockSize;

    public KeySizes LegalTagSizesValue => mode switch
    {
        CipherMode.CCM => new KeySizes(32, 128, 16),
        CipherMode.GCM => new KeySizes(32, 128, 8),
        _ => new KeySizes(0, 0, 0),
    };

    /// <summary>
    /// Only CCM uses this size. Its maximum of 32 bits means a 4-byte length field and so a nonce
    /// of 11 bytes.
    /// </summary>
    public KeySizes LegalLengthSizesValue => new(mode == CipherMode.CCM ? 16 : 8, 32, 8);

    public bool ValidKeySize(int bitLength) => aes.ValidKeySize(bitLength);

    public bool ValidTagSize(int bitLength)
    {
        var legal = LegalTagSizesValue;
        // For CCM, 48 is valid as 16 % 16 is 0, but 40 is not. The comparison with the minimum
        // comes first and spares a division by the zero step of the other modes.
        return bitLength >= legal.MinSize && bitLength <= legal.MaxSize
            && (bitLength == legal.MinSize || (bitLength - legal.MinSize) % legal.SkipSize == 0);
    }

    public AesManagedTransform CreateEncryptor(byte[] rgbKey, byte[] rgbIV) => Create(rgbKey, rgbIV, AesManagedTransformMode.Encrypt);

    public AesManagedTransform CreateDecryptor(byte[] rgbKey, byte[] rgbIV) => Create(rgbKey, rgbIV, AesManagedTransformMode.Decrypt);

    public void Dispose() => aes.Dispose();

    AesManagedTransform Create(byte[] rgbKey, byte[] rgbIV, AesManagedTransformMode direction)
    {
        ArgumentNullException.ThrowIfNull(rgbKey);
        if (!ValidKeySize(rgbKey.Length * 8))
            throw new ArgumentException("Cryptography_InvalidKeySize", nameof(rgbKey));
        ArgumentNullException.ThrowIfNull(rgbIV);
        if (mode == CipherMode.CTR && rgbIV.Length * 8 != BlockSize)
            throw new ArgumentException("Cryptography_InvalidIVSize", nameof(rgbIV));

        // Both directions need an encryptor, because counter modes only ever encrypt counters. It
        // belongs to the transform, which disposes it. Until Mode is set, no case matches and this
        // throws.
        return mode switch
        {
            CipherMode.CTR => new AesCtrCryptoTransform(aes.CreateEncryptor(rgbKey, null), rgbIV),
            CipherMode.CCM => new AesCcmCryptoTransform(aes.CreateEncryptor(rgbKey, null), rgbIV, direction, tagSize, lengthSize),
            CipherMode.GCM => new AesGcmCryptoTransform(aes.CreateEncryptor(rgbKey, null), rgbIV, direction, tagSize),
            _ => throw new InvalidOperationException("Mode"),
        };
    }
}
