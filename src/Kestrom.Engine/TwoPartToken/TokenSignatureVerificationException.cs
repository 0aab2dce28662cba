/*
 * Raised by JsonWebToken.Decode, when asked to verify, if the received signature differs from the
 * computed one.
 */
namespace Kestrom.Engine.TwoPartToken;

public class TokenSignatureVerificationException : Exception
{
    public TokenSignatureVerificationException()
    {
    }

    public TokenSignatureVerificationException(string message) : base(message)
    {
    }
}
