/*
 * Raised by JsonWebToken.Base64UrlDecode for a length such as 5, since one leftover letter holds
 * six bits, too few for a byte.
 */
namespace Kestrom.Engine.TwoPartToken;

public class TokenFormatException : Exception
{
    public TokenFormatException()
    {
    }

    public TokenFormatException(string message) : base(message)
    {
    }
}
