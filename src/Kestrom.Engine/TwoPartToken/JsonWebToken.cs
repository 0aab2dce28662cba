using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Kestrom.Engine.TwoPartToken;

/// <summary>Signs the texts that travel between client and server: base64url of the text, a dot, base64url of its signature.</summary>
public static class JsonWebToken
{
    // Signed with every text but never sent: both sides know it.
    private const string HeaderEncoded = "eyJ0eXAiOiJUV08iLCJhbGciOiJIUzI1NiIsInZlciI6MX0";

    public static string Encode(string payload, string key) => Encode(payload, Encoding.UTF8.GetBytes(key));

    public static string Encode(string payload, byte[] key)
    {
        string encoded = Base64UrlEncode(Encoding.UTF8.GetBytes(payload));
        return $"{encoded}.{Base64UrlEncode(Sign(encoded, key))}";
    }

    public static string Decode(string token, string key, bool verify) => Decode(token, Encoding.UTF8.GetBytes(key), verify);

    /// <summary>The text of a token. What the exceptions say is for logs, never for the other side.</summary>
    public static string Decode(string token, byte[] key, bool verify)
    {
        if (token.Split('.') is not [string payload, string signature])
        {
            throw new TokenArgumentException($"Token must consist from 2 delimited by dot parts, token: {token}");
        }
        byte[] received = Base64UrlDecode(signature);
        if (verify)
        {
            byte[] computed = Sign(payload, key);
            if (!UnsafeCompare(received, computed))
            {
                throw new TokenSignatureVerificationException(
                    $"Invalid signature. Expected {Convert.ToBase64String(received)} got {Convert.ToBase64String(computed)}");
            }
        }
        return Encoding.UTF8.GetString(Base64UrlDecode(payload));
    }

    public static string Base64UrlEncode(byte[] input) => Base64Url.EncodeToString(input);

    /// <summary>Takes the letters of plain base64, too.</summary>
    public static byte[] Base64UrlDecode(string input) => input.Length % 4 == 1
        ? throw new TokenFormatException("Illegal base64url string!")
        : Base64Url.DecodeFromChars(input.Replace('+', '-').Replace('/', '_'));

    /// <summary>Whether both are present and alike. Safe in spite of its name: the time it takes tells nothing about the content.</summary>
    public static bool UnsafeCompare(byte[]? a, byte[]? b) => a is not null && b is not null && CryptographicOperations.FixedTimeEquals(a, b);

    public static byte[] HashAlgorithm(byte[] key, byte[] message) => HMACSHA256.HashData(key, message);

    private static byte[] Sign(string encoded, byte[] key) => HashAlgorithm(key, Encoding.UTF8.GetBytes($"{HeaderEncoded}.{encoded}"));
}
