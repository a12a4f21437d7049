// Not imported globally: the game has types of its own under some of these names.
namespace Fenmoor.Shared.Config;

public enum MaintenanceType { None, Normal, Release }

public enum LoadType { AssetBundle, BuiltIn, Encrypt, WorkSpace }

public enum AdZone { BannerFooter }

public enum VideoAdPlacement { None }

public enum DeviceLevel { Low = 1, Middle, High }

public enum PurchaseType { None, Gem, Pack }

public enum AnnounceType { None, Appeal }

public enum PopupType { None, Text, Image }

public enum CompensateType { None }

public enum ContactType { None, PaidItem, Opinion }

public enum ConsumeType { None }

public enum RecoverStaminaType { None, Item, Gem, VideoAd }
