/*
 * Raised by JsonWebToken.Decode when a token isn't exactly two parts with one dot between them.
 */
namespace Kestrom.Engine.TwoPartToken;

public class TokenArgumentException : Exception
{
    public TokenArgumentException()
    {
    }

    public TokenArgumentException(string message) : base(message)
    {
    }
}
