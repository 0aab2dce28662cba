/*
 * Names markets and social networks, with DEV and NONE as zero values.
 */
namespace Orvane.Network.API.Definitions.Types;

public enum MarketTypes { DEV, GOOGLE, APPLE }

public enum SNSTypes { NONE, GOOGLE, APPLE, FACEBOOK, NAVER }
