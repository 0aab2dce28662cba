/*
 * Checks tokens made of a payload and a signature, joined by a dot and written in URL-safe base64.
 * Encode signs with a key, and Decode refuses a wrong shape in any case but a wrong signature only
 * when told to verify.
 */
using System.Security.Cryptography;
using System.Text;
using Kestrom.Engine.TwoPartToken;

namespace Kestrom.Engine.Tests.TwoPartToken;

public class JsonWebTokenTests
{
    [Theory]
    [InlineData("")]
    [InlineData("abc")]
    [InlineData("{\"Content\":\"김😀 ??>>\"}")]
    public void Signed_texts_come_back(string payload)
    {
        string token = JsonWebToken.Encode(payload, "key");
        Assert.Equal(payload, JsonWebToken.Decode(token, "key", verify: true));
        // An HMAC-SHA256 has 32 bytes, so 256 bits in groups of 6 need 43 characters without
        // padding. The payload part may be empty.
        Assert.Matches("^[A-Za-z0-9_-]*\\.[A-Za-z0-9_-]{43}$", token);
    }

    [Fact]
    public void Letters_of_plain_base64_count_as_well() =>
        Assert.Equal(JsonWebToken.Base64UrlDecode("-_-_"), JsonWebToken.Base64UrlDecode("+/+/"));

    [Fact]
    public void Signature_covers_the_hidden_header_and_the_payload()
    {
        // The signature covers a fixed header, a dot and the encoded payload, but the token leaves
        // the header out. Changing the header would make tokens that were already issued invalid.
        byte[] signed = Encoding.ASCII.GetBytes("eyJ0eXAiOiJUV08iLCJhbGciOiJIUzI1NiIsInZlciI6MX0.YWJj");
        string signature = Convert.ToBase64String(HMACSHA256.HashData("key"u8, signed)).TrimEnd('=').Replace('+', '-').Replace('/', '_');
        Assert.Equal("YWJj." + signature, JsonWebToken.Encode("abc", "key"));
    }

    [Fact]
    public void Any_changed_character_is_refused()
    {
        string token = JsonWebToken.Encode("{\"gold\":100}", "key");
        // The last character is left out: 42 characters hold 252 bits, so it carries just 4 bits
        // of the signature, and a change in its other 2 might decode to the same bytes.
        for (int i = 0; i < token.Length - 1; i++)
        {
            char other = token[i] == 'A' ? 'B' : 'A';
            string changed = token[..i] + other + token[(i + 1)..];
            // The exception depends on the place: without its dot the token has the wrong shape,
            // elsewhere the signature fails.
            Assert.ThrowsAny<Exception>(() => JsonWebToken.Decode(changed, "key", verify: true));
        }
        Assert.Throws<TokenSignatureVerificationException>(() => JsonWebToken.Decode(token, "other", verify: true));
        Assert.Equal("{\"gold\":100}", JsonWebToken.Decode(token, "other", verify: false));
    }

    [Fact]
    public void Misshapen_tokens_are_refused_even_unverified()
    {
        Assert.EndsWith(", token: a.b.c", Assert.Throws<TokenArgumentException>(() => JsonWebToken.Decode("a.b.c", "key", verify: false)).Message);
        // Five characters can't be base64, because a single one left over from a group of four
        // holds less than a byte.
        Assert.Throws<TokenFormatException>(() => JsonWebToken.Decode("YWJj.abcde", "key", verify: false));
    }
}
