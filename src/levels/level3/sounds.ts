import { clips } from '../../sound/clip';
import { burst } from '../../sound/palette';

export default clips({ 点击泡沫: burst() });
